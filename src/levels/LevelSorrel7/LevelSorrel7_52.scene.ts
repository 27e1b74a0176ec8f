import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '爷爷想钓鱼，给他一只鱼钩',
  sprite('valley', 'valley', { at: [0, -60] }),
  sprite('water', 'water', { at: [0, -155] }),
  sprite('plank1', 'plank1', { at: [-155, -130] }),
  sprite('girl', 'girl', { at: [190, -174], opacity: 0 }),
  sprite('boy', 'boy1', { at: [-35, 30] }, node('boyCheckNode', { at: [165, -32], size: [76, 110] })),
  sprite('face', 'face', { at: [-20, 225], active: false }),
  sprite('plank2', 'plank2', { at: [0, -334] }),
  sprite('jewel', 'jewel', { at: [-200, -325] }),
  sprite('fishhook', 'fishhook1', { at: [0, -315] }),
  sprite('hammer', 'hammer', { at: [195, -325] }),
);

export const texts: LevelTexts = {
  win: '直钩不伤鱼，鱼儿来做客！',
  over: '爷爷捋捋胡子：不急，不急',
  tips: ['牌子上写着什么？手边有什么工具？', '先把锤子拖到鱼钩上敲直，再把直鱼钩拖给爷爷'],
  share: '爷爷不要弯鱼钩，那要什么样的？',
};
