import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { numberPad } from '../../level/pads/NumberPad.ts';

export default levelScene(
  '捉迷藏，他躲在几号房？',
  sprite('corridor', 'corridor', { at: [0, -60] }),
  sprite('toilet', 'toilet', { at: [0, 65] }),
  sprite('girl', 'girl', { at: [0, 20] }),
  sprite('door', 'door1', { at: [-75, 70] }),
  sprite('giggle', 'giggle', { at: [-190, 210], active: false }),
  sprite('seeker', 'seeker', { at: [205, -40] }),
  numberPad('pad', { at: [0, -300] }),
);

export const texts: LevelTexts = {
  win: '十三号！门牌原来在门背后！',
  over: '门后面，有人憋笑憋得辛苦',
  tips: ['门外没有房号，门里呢？敲敲看', '快速连点四下房门，再输入13，点“确定”'],
  share: '他躲得真好，连房号都看不见！',
};
