import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

const plank = (name: string, x: number, y: number) => sprite(name, 'wood', { at: [x, y] });

export default levelScene(
  '戒指在天上，她怎么拿到？',
  sprite('', 'sky', { at: [0, -60] }),
  inFrame(
    node('floors', {}, plank('', -180, 20), plank('', 0, -60), plank('loosePlank', 185, -130), plank('', -80, -200)),
    node('loseCollider', { at: [0, -300], size: [700, 40] }),
    sprite('role', 'role', { at: [-180, 106] }, node('girlCollider', { at: [0, -72], size: [44, 12] })),
    sprite('ring', 'ring', { at: [190, 190], leastGrip: 180 }),
  ),
  sprite('leftBtn', 'btn', { at: [-190, -350], scale: [-1, 1] }),
  sprite('rightBtn', 'btn', { at: [190, -350] }),
);

export const texts: LevelTexts = {
  win: '够不着？那就让戒指过来！',
  over: '戒指飘在云边，闪得她眼花',
  tips: ['她过不去，戒指能不能过来？', '把戒指拖给她'],
  share: '跳台闯关，最后一跳可难了！',
};
