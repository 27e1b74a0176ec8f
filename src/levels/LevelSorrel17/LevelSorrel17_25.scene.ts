import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '没喝够！还想再来一瓶',
  sprite('bar', 'bar', { at: [0, -60] }),
  sprite('cap1', 'cap1', { at: [40, -170] }),
  sprite('cap2', 'cap2', { at: [40, -170] }),
);

export const texts: LevelTexts = {
  win: '中奖啦！再来一瓶！',
  over: '瓶盖卖了个关子，不肯剧透',
  tips: ['瓶盖里面盖着一层什么？', '用手指来回擦瓶盖，把那一层擦掉'],
  share: '瓶盖里藏着一个大惊喜',
};
