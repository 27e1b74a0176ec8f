import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '好大的生日礼物，怎么打开？',
  sprite('garden', 'garden', { at: [0, -60] }),
  sprite('girl', 'girl', { at: [105, -60], active: false }),
  sprite('box', 'box', { at: [105, -225] }),
  sprite('cover', 'cover', { at: [105, -90] }),
  sprite('arrow', 'arrow', { at: [105, -245] }),
  node('checkNode', { at: [105, -245], size: [170, 200] }),
  sprite('boy', 'boy', { at: [-170, -200] }),
);

export const texts: LevelTexts = {
  win: '盖子往上一掀，好朋友来啦！',
  over: '礼物鼓着肚子，守口如瓶',
  tips: ['箱子上的箭头指着哪边？', '在箭头上往上一划'],
  share: '这么大的礼物，里面会是什么？',
};
