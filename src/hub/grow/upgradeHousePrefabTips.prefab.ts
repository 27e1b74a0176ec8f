/*
 * Lays out the news of a new house, with one handler for going home and another for the cross;
 * houseName stays blank until upgradeHousePrefabTips starts.
 */
import { methodsOf } from '../../engine/button.ts';
import { verdict } from '../../panels/pieces.ts';
import { house } from './houseManager.ts';
import { line, news } from './news.ts';
import type { upgradeHousePrefabTips } from './upgradeHousePrefabTips.ts';

const its = methodsOf<upgradeHousePrefabTips>();

export default news(
  'upgradeHousePrefabTips',
  { title: '新房屋', button: ['home', its.onClickHome, '回首页'], closes: its.onClickClose },
  verdict,
  house('house', { at: [-164, -52], scale: 0.76 }),
  line('houseName', '', 54, 36),
  line('', '经过重重困难，解锁新房屋！', 8, 24),
  line('', '快快回到首页升级吧！', -26, 24),
);
