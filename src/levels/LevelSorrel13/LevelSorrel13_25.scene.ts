import { label } from '../../engine/label.ts';
import { layout } from '../../engine/layout.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

const windows = Array.from({ length: 12 }, () => sprite('', 'boxWhite', { in: 'boxNodeArr' }));

/** The only word of the prompt that looks as it says; its rim shows only before a dark window. */
const black = label('targetTitle', '黑', {
  fontSize: 40,
  bold: true,
  color: '#15131f',
  outline: { color: '#fff0d2', width: 3 },
  leastGrip: 80,
});

export default levelScene(
  [word('titleLeft', '整栋楼变'), black, word('titleRight', '才能睡觉')],
  sprite('house', 'house', { at: [0, -60] }),
  layout('mainLayer', { at: [0, -35], columns: 3, spacing: [26, 22] }, ...windows),
);

export const texts: LevelTexts = {
  win: '最后一盏也黑了，晚安！',
  over: '总有一户人家舍不得睡',
  tips: ['总有一扇窗不肯黑，哪儿还有“黑”？', '先点一扇窗，再把题目里的“黑”拖到亮着的窗上'],
  share: '总有一户不关灯，你有办法吗？',
};
