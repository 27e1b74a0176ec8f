/*
 * Lays out the news that a companion can be chosen: three guests stand side by side, 62 apart,
 * beside fixed words, with one handler for going home and another for the cross.
 */
import { methodsOf } from '../../engine/button.ts';
import { node } from '../../engine/plan.ts';
import { verdict } from '../../panels/pieces.ts';
import { line, news } from './news.ts';
import type { upgradeWifePrefabTips } from './upgradeWifePrefabTips.ts';
import { companion } from './wifeManager.ts';

const its = methodsOf<upgradeWifePrefabTips>();

export default news(
  'upgradeWifePrefabTips',
  { title: '新贤才', button: ['home', its.onClickHome, '回首页'], closes: its.onClickClose },
  verdict,
  node('', { at: [-160, -86], scale: 0.95 }, ...[-62, 0, 62].map(x => companion('', { at: [x, 0], in: 'guests' }))),
  line('', '经过重重难关，\n获得了一位贤才。', 40, 26),
  line('', '快快回到首页挑选吧！', -24, 26),
);
