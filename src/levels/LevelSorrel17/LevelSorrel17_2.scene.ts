import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const cow = (x: number, y: number) => [
  sprite('cow', 'cow', { at: [x, y], in: 'cowArr' }),
  sprite('milk', 'milk', { at: [x + 36, y - 64], in: 'milkArr' }),
];

export default levelScene(
  '哪头奶牛是公牛装的？揭穿它！',
  sprite('shed', 'shed', { at: [0, -60] }),
  ...cow(-136, 48),
  ...cow(138, -84),
  ...cow(-130, -268),
);

export const texts: LevelTexts = {
  win: '哞！被看穿了……',
  over: '三头牛笑眯眯，不点头也不摇头',
  tips: ['它们都有奶袋，可奶袋都是真的吗？', '右边那头的奶袋是绑上去的，把它拖下来'],
  share: '有头公牛混进了奶牛棚，你认得出来吗？',
};
