import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '柜子里谁在打呼噜？请它出来！',
  sprite('cabin', 'cabin', { at: [0, -60] }),
  inFrame(sprite('ghost', 'ghost', { at: [0, -130] }), sprite('cabinet', 'cabinet1', { at: [0, -75] })),
  sprite('key', 'key', { at: [-195, -342] }),
  sprite('scissors', 'scissors', { at: [0, -342] }),
  sprite('towel', 'towel', { at: [195, -342] }),
);

export const texts: LevelTexts = {
  win: '咚咚咚咚咚！小熊起床开门啦！',
  over: '柜子跟着呼噜，一鼓一鼓',
  tips: ['柜门从里面关着，进别人屋前要做什么？', '在柜子上快速连点五下'],
  share: '木屋里没有人，呼噜声是哪儿来的？',
};
