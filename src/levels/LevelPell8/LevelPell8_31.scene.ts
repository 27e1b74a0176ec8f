import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { numberPad } from '../../level/pads/NumberPad.ts';

export default levelScene(
  '这幅画里有几条曲线？',
  sprite('picture', 'picture', { at: [0, 60] }),
  numberPad('textNum', { at: [0, -310], start: 10 }),
);

export const texts: LevelTexts = {
  win: '全是直线，一条不弯！',
  over: '海鸥飞了三圈，还没数清',
  tips: ['只盯着一根线看，它弯了吗？', '每一根都是直线，输入0'],
  share: '大海和太阳里，藏着几条曲线？',
};
