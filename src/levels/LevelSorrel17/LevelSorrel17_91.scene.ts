import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '半夜饿了，找点东西吃',
  sprite('cellar', 'cellar', { at: [0, -60] }),
  sprite('hammer', 'hammer', { at: [-196, 97] }),
  sprite('candle', 'candle', { at: [0, 62] }),
  sprite('bucket', 'bucket', { at: [-190, -300] }),
  sprite('plate', 'bowl', { at: [24, -150] }),
  sprite('noodles', 'noodles', { at: [216, -170] }),
);

export const texts: LevelTexts = {
  win: '扫把面出锅，吸溜吸溜！',
  over: '碗里盛着烛光，好看不好吃',
  tips: ['杂物间里，什么东西闻着特别香？', '扫把头其实是面条，把它拖到碗里'],
  share: '杂物间里能找到吃的吗？',
};
