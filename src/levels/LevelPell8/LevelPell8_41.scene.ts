import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '信卡住了，怎么抽出来？',
  sprite('', 'desk', { at: [0, -60] }),
  sprite('envelope_1', 'envelope_1', { at: [0, -165] }),
  node('collider', { at: [0, -140], size: [400, 200] }, sprite('letter', 'letter', { at: [0, -76] })),
  sprite('envelope_2', 'envelope_2', { at: [0, -312] }, sprite('', 'sides', { at: [0, 147] })),
);

export const texts: LevelTexts = {
  win: '嗖！原来是女儿画的贺卡',
  over: '信纸探了探头，又缩回被窝',
  tips: ['慢慢拉它就缩回去，快一点呢？', '在露出来的信纸上快速往上一划'],
  share: '信封里藏着什么？抽出来才知道！',
};
