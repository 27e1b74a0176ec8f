import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '猫咪姐妹最喜欢谁？',
  sprite('room', 'room', { at: [0, -60] }),
  sprite('wolf', 'wolf', { at: [-155, -110] }),
  sprite('wolf_2', 'wolf_2', { at: [155, -130] }),
  sprite('lid', 'lid', { at: [0, -325] }),
  sprite('sheep', 'sheep', { at: [250, 362] }),
);

export const texts: LevelTexts = {
  win: '奶酪送给最好的朋友！',
  over: '猫咪姐妹的奶酪，还没送出去呢',
  tips: ['奶酪扎着蝴蝶结，谁最爱吃奶酪？', '点最上面那行字旁边的小老鼠'],
  share: '猫咪准备了礼物，猜猜送给谁？',
};
