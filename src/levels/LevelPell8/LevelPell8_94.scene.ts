import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '点个空瓶子，给萤火虫当新家',
  sprite('board', 'board', { at: [0, -60] }),
  sprite('bottle', 'bottle', { at: [-196, -170] }),
  sprite('cup_2', 'cup_2', { at: [0, -200] }),
  sprite('cup_1', 'cup_1', { at: [0, -176] }),
  sprite('coke', 'coke', { at: [196, -150] }),
  sprite('firefly', 'firefly', { at: [40, 130] }),
);

export const texts: LevelTexts = {
  win: '新家真亮堂！',
  over: '萤火虫敲敲瓶子：客满啦',
  tips: ['哪个瓶子没有盖盖子？', '把手机倒过来，水流光了，再点中间的瓶子'],
  share: '三个瓶子都是满的，萤火虫住哪儿？',
};
