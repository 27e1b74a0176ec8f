import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { caption, inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

/** As many as can ever be on their way at once. */
const supply = (count: number, picture: string) =>
  Array.from({ length: count }, () => sprite('', picture, { active: false }));

export default levelScene(
  '要怎样才能过关？',
  sprite('scenario', 'scenario', { at: [0, -60] }),
  inFrame(
    node(
      'field',
      { at: [40, -70] },
      node(
        'flowerParent',
        {},
        sprite('', 'flower', { at: [193, 236] }),
        sprite('', 'flower', { at: [193, 108] }),
        sprite('', 'flower', { at: [193, -13] }),
        ...supply(17, 'flower'),
      ),
      node('bulletParent', {}, ...supply(20, 'bullet')),
      sprite('role', 'role', { at: [-270, 108] }, node('bulletPos', { at: [50, 10] })),
    ),
  ),
  sprite('replayBtn', 'button', { at: [0, -320] }, caption('重新开始', { color: '#ffffff' })),
);

export const texts: LevelTexts = {
  win: '萝卜过了关，你也过关啦！',
  over: '雪球扔得真准，关口真冷清',
  tips: ['谁想过这个关口？', '什么都别碰，等一个萝卜走过关口'],
  share: '雪球扔得越准，越过不了关？',
};
