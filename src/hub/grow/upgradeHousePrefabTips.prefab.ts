import { label } from '../../engine/label.ts';
import { ink } from '../../panels/pieces.ts';
import { house } from './houseManager.ts';
import { news } from './news.ts';

export default news(
  'upgradeHousePrefabTips',
  '新房屋',
  '经过重重困难，解锁新房屋！',
  '快快回到首页升级吧！',
  house('house', { at: [0, 40] }),
  label('houseName', '', { ...ink, fontSize: 38, bold: true, at: [0, -102] }),
);
