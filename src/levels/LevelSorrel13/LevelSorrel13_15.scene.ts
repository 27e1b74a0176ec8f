import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '他今天生日，给他一个惊喜！',
  sprite('', 'office', { at: [0, -60] }),
  sprite('boy', 'boy1', { at: [-136, -10] }),
  sprite('', 'desk', { at: [0, -313] }),
  inFrame(sprite('box', 'box1', { at: [100, -68] })),
  node('checkNode', { at: [100, -153], size: [330, 262] }),
);

export const texts: LevelTexts = {
  win: '生日快乐！大家都藏在里面',
  over: '箱子里窸窸窣窣，谁在里头？',
  tips: ['箱子上的箭头，指着哪儿呢？', '在箭头上快速往上一划'],
  share: '这个箱子里，藏着什么惊喜？',
};
