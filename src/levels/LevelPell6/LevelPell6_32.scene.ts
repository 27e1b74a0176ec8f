import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '她最喜欢什么？送给她！',
  sprite('', 'garden', { at: [0, -60] }),
  sprite('dog', 'dog', { at: [-60, 185], anchor: [0.78, 0.45], scale: 0.9 }),
  sprite('girl', 'girl', { at: [120, 90] }),
  sprite('bag', 'bag', { at: [-215, -322] }),
  sprite('ring', 'ring', { at: [-72, -322] }),
  sprite('dogfood', 'dogfood', { at: [72, -322] }),
  sprite('lipstick', 'lipstick', { at: [215, -322] }),
);

export const texts: LevelTexts = {
  win: '她最喜欢的，自己找上门！',
  over: '她笑着问：惊喜几点到？',
  tips: ['小狗闻到什么，会一下子醒过来？', '把狗粮拖给她，小狗就跑来了'],
  share: '包包、风筝、书……她的心头好是哪个？',
};
