import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '好冷啊，暖和暖和吧',
  sprite('', 'sky', { at: [0, -60] }),
  sprite('snow', 'snow', { at: [0, -60] }),
  sprite('', 'sun2', { at: [0, 130] }),
  sprite('sun', 'sun1', { at: [0, 130] }),
  sprite('mountain', 'mountain', { at: [0, -205] }),
  sprite('monkeys', 'cold', { at: [0, -285] }),
);

export const texts: LevelTexts = {
  win: '太阳擦亮了，春天来啦！',
  over: '两只小猴抱成了一个毛球',
  tips: ['手冷的时候，你会怎么做？', '用手指来回擦太阳，把冰霜擦掉'],
  share: '太阳都冻住了，怎么取暖？',
};
