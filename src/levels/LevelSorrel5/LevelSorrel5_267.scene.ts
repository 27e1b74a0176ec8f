import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '谁是美人鱼？找出她的尾巴',
  sprite('harbour', 'harbour', { at: [0, -60] }, node('bloodCheckNode', { at: [0, -40], size: [110, 110] })),
  sprite('blood', 'blood', { at: [0, -190], active: false }),
  sprite('foot1', 'foot1', { at: [-165, -200] }),
  sprite('body1', 'body1', { at: [-165, -17] }),
  sprite('skirt1', 'skirt1', { at: [-165, -200] }),
  sprite('foot2', 'foot2', { at: [165, -200] }),
  sprite('body2', 'body2', { at: [165, -17] }),
  sprite('skirt2', 'skirt2', { at: [165, -200] }),
);

export const texts: LevelTexts = {
  win: '毯子一掀，原来有鱼尾巴！',
  over: '两人都不吭声，急坏了浪花',
  tips: ['谁的脚边有一滩海水？', '把右边那条蓝毯子往下拖开'],
  share: '海边两个女孩，有一个是美人鱼！',
};
