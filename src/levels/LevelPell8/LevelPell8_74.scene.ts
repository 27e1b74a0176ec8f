import { label } from '../../engine/label.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '红按钮连按五下，再按发射！',
  sprite('', 'outside', { at: [0, -60] }),
  sprite('rocket', 'rocket', { at: [60, 26], scale: 0.8 }),
  sprite('', 'desk', { at: [0, -60] }),
  sprite(
    'box',
    'box',
    { at: [-170, -215] },
    label('textNum', '0', { at: [0, -4], fontSize: 86, bold: true, color: '#8dff9a' }),
  ),
  sprite('button', 'button', { at: [75, -220] }),
  sprite('okBtn', 'launch', { at: [75, -350] }),
);

export const texts: LevelTexts = {
  win: '五下！火箭上天啦',
  over: '火箭掰着尾巴数：这是几下？',
  tips: ['屏幕上的数字，一个都没跳过吗？', '屏幕会跳过4。点五下红按钮，显示6时点“发射”'],
  share: '连按五下都能按错？你来试试！',
};
