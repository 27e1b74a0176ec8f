import { house } from './houseManager.ts';
import { line, news } from './news.ts';

export default news(
  'upgradeHousePrefabTips',
  { title: '新房屋', button: ['home', 'onClickHome', '回首页'], closes: 'onClickClose' },
  house('house', { at: [-172, 20], scale: 0.84 }),
  line('houseName', '', 116, 38),
  line('', '经过重重困难，解锁新房屋！\n快快回到首页升级吧！', 32, 26),
);
