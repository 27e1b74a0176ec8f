import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const flower = (number: number, x: number, y: number) =>
  sprite(`flower${number}`, 'flower1', { at: [x, y], in: 'flowerArr' });

export default levelScene(
  '哪一朵是食人花？让它露馅！',
  sprite('', 'greenhouse', { at: [0, -60] }),
  flower(1, -185, 128),
  flower(2, 0, 128),
  flower(3, 185, 128),
  flower(4, -105, -210),
  flower(5, 105, -210),
);

export const texts: LevelTexts = {
  win: '啊呜！幸好戴着手套',
  over: '食人花暗自可惜：没咬着',
  tips: ['盯久一点，哪朵在偷偷舔嘴？', '按住舔嘴的那朵别松手'],
  share: '这些花里，有一朵会咬人！',
};
