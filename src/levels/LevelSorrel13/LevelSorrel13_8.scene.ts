import { label } from '../../engine/label.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

const digits = { fontSize: 88, color: '#9dffb0' };

export default levelScene(
  [word('label3', '让'), word('targetTitle', '时间'), word('', '停在0.7'), word('to', '到'), word('', '0.9秒之间')],
  sprite('', 'workshop', { at: [0, -60] }),
  sprite('icon', 'icon', { at: [0, 30] }),
  label('timeLabel_1', '00', { ...digits, at: [-70, 102], size: [110, 100] }),
  label('pointLabel', ':', { ...digits, at: [0, 106] }),
  label('timeLabel_2', '00', { ...digits, at: [70, 102], size: [110, 100] }),
  sprite('wheel', 'wheel', { at: [0, -58] }),
  sprite('mouse', 'rest', { at: [0, -66] }),
  sprite('startBt', 'start', { at: [0, -330] }),
  sprite('stopBt', 'stop', { at: [0, -330], active: false }),
);

export const texts: LevelTexts = {
  win: '嘘——时间睡着了！',
  over: '小老鼠精神好，还能跑八圈',
  tips: ['秒表停住了，“时间”停了吗？', '点“开始”，0.7到0.9秒时点“停”，再把题目里的“时间”拖到表上'],
  share: '你能让时间停下来吗？',
};
