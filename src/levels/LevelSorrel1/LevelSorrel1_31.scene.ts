import { button, methodsOf } from '../../engine/button.ts';
import { sprite } from '../../engine/sprite.ts';
import { caption, type LevelTexts, levelScene } from '../../level/levelScene.ts';
import type { LevelSorrel1_31 } from './LevelSorrel1_31.ts';

const its = methodsOf<LevelSorrel1_31>();

// It stands at nine, so nine is not among them.
const times = ['12:00', '6:00', '3:00', '10:00', '0:00', '15:00'];

export default levelScene(
  '太阳东升西落，三小时后这钟几点？',
  sprite('', 'square', { at: [0, 65] }),
  sprite('sun', 'sun', { at: [-210, 232] }),
  sprite('clock', 'clock', { at: [0, 60] }),
  ...times.map((time, index) =>
    button(
      time,
      its.clickBt,
      { picture: 'bt', at: [((index % 3) - 1) * 196, index < 3 ? -250 : -360], in: 'btArray' },
      caption(time),
    ),
  ),
);

export const texts: LevelTexts = {
  win: '过多久，它都停在九点！',
  over: '小鸟闭着眼都知道不对',
  tips: ['先别算，这座钟还走不走？', '钟早就坏了，点一下钟就行'],
  share: '三小时后几点？别急着算！',
};
