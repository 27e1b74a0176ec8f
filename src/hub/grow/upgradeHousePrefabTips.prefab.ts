import { house } from './houseManager.ts';
import { line, news } from './news.ts';

export default news(
  'upgradeHousePrefabTips',
  { title: '新房屋', button: ['home', 'onClickHome', '回首页'], closes: 'onClickClose' },
  house('house', { at: [-164, 20], scale: 0.76 }),
  line('houseName', '', 122, 38),
  line('', '经过重重困难，\n解锁新房屋！', 54, 26),
  line('', '快快回到首页升级吧！', -14, 26),
);
