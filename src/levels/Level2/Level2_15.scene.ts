import { button, methodsOf } from '../../engine/button.ts';
import { label } from '../../engine/label.ts';
import { sprite } from '../../engine/sprite.ts';
import { caption, type LevelTexts, levelScene } from '../../level/levelScene.ts';
import type { Level2_15 } from './Level2_15.ts';

const its = methodsOf<Level2_15>();

/** Counted from the right: minutes, tens of minutes, hours, tens of hours. */
const digits = [205, 85, -85, -205].flatMap((x, place) => [
  button(`add${place}`, its.addItem, { picture: 'key', text: `${place}`, at: [x, -62] }, caption('＋')),
  sprite(
    '',
    'digit',
    { at: [x, -164] },
    label(`num${place}`, '0', { in: 'timeLabel', fontSize: 72, bold: true, color: '#ffc83d' }),
  ),
  button(`sub${place}`, its.subItem, { picture: 'key', text: `${place}`, at: [x, -266] }, caption('－')),
]);

export default levelScene(
  '两个钟都停了，现在几点？',
  sprite('', 'workshop', { at: [0, -60] }),
  sprite('clock1', 'clock1', { at: [-190, 180], in: 'clock' }),
  sprite('clock2', 'clock2', { at: [190, 180], in: 'clock' }),
  sprite('smith', 'smith', { at: [0, 115] }),
  sprite('panel', 'panel', { at: [0, -204] }),
  ...digits,
  button('ok', its.okItem, { picture: 'ok', at: [0, -358] }, caption('确定', { color: '#fffaf0' })),
);

export const texts: LevelTexts = {
  win: '停了的不算，手机最准时！',
  over: '两个钟各说各的，都没准儿',
  tips: ['墙上的钟停了，谁的钟还在走？', '看看手机现在的时间，照着调好四个数字，点“确定”'],
  share: '钟全停了，你知道现在几点吗？',
};
