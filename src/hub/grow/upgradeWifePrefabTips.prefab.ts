import { node } from '../../engine/plan.ts';
import { news } from './news.ts';
import { companion } from './wifeManager.ts';

export default news(
  'upgradeWifePrefabTips',
  '新贤才',
  '经过重重难关，\n获得了一位贤才。',
  '快快回到首页挑选吧！',
  node('', { at: [0, -100], scale: 1.4 }, ...[-90, 0, 90].map(x => companion('', { at: [x, 0], in: 'guests' }))),
);
