import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { typedAnswer } from '../../level/pads/TypedAnswer.ts';

export default levelScene(
  '小兔的作业，最后一题等于几？',
  sprite('icon', 'icon', { at: [0, -60] }),
  typedAnswer('answer', { at: [0, -354], maxLength: 6 }),
);

export const texts: LevelTexts = {
  win: '9+4+3=16，满分！',
  over: '小兔擦秃了一块橡皮',
  tips: ['最后一行的钟和胡萝卜，变了没有？', '钟是9，蜗牛是4，一根胡萝卜是3，输入16'],
  share: '小兔的数学作业，你能拿满分吗？',
};
