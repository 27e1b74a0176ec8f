import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { keypad } from '../../level/pads/Keypad.ts';

/** The lamp of the lock, and those at the ends of the wires from the last to the first. */
const lamps = [500, 420, 340, 260, 180, 100, 20];

export default levelScene(
  '密码缠成一团，快开锁！',
  sprite('insurance', 'insurance', { at: [0, -60] }),
  sprite('circuit', 'circuit', { at: [0, 125] }),
  node('spots', { at: [-260, 0] }, ...lamps.map(x => sprite('', 'spot_1', { at: [x, 0] }))),
  keypad('resultLab', {
    at: [0, -232],
    scale: 0.8,
    keys: '12345678',
    last: '90',
    longest: 7,
    empty: '请输入密码',
    forgets: 0,
    marksLine: true,
  }),
);

export const texts: LevelTexts = {
  win: '线理清了，锁就开啦！',
  over: '锁也看花了眼，不敢开',
  tips: ['每个数字都拖着一根电线，它通到哪盏灯？', '顺着电线，从左边第一盏灯数起，输入609501'],
  share: '六根电线打了结，哪个数字排第一？',
};
