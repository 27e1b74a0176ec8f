import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  [sprite('', 'title')],
  sprite('kitchen', 'kitchen', { at: [0, -60] }),
  node('shelf', { at: [-92, 60], size: [240, 80] }),
  sprite('girl', 'girl1', { at: [-30, -245] }),
  sprite('dizzy', 'dizzy1', { at: [-30, -110], opacity: 0 }),
  sprite('umbrella', 'umbrella', { at: [-198, -322] }),
  sprite('vase', 'vase1', { at: [30, 155], rotation: 9 }, node('vaseNode', { at: [0, -55], size: [170, 110] })),
);

export const texts: LevelTexts = {
  win: '题板当搁板，布丁稳住啦！',
  over: '布丁抖个不停：我站不稳啦',
  tips: ['搁板断了，哪儿还有一块木板？', '把写着字的木板拖到布丁下面'],
  share: '布丁眼看要掉下来，怎么办？',
};
