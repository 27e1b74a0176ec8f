import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '汉堡噎住了，快喂它喝汽水！',
  sprite('', 'picnic', { at: [0, -60] }),
  sprite('hamburg', 'hamburg', { at: [-120, -200] }),
  sprite('bottle', 'bottle_1', { at: [165, -150] }),
  sprite('cap', 'cap', { at: [165, 18], leastGrip: 90 }),
);

export const texts: LevelTexts = {
  win: '瓶子一倒，咕咚咕咚得救了！',
  over: '汉堡憋得直冒番茄酱',
  tips: ['瓶盖开了以后，水怎样才会流出来？', '点飞瓶盖，再把手机向左横过来'],
  share: '汉堡吃得太急，把自己噎住了！',
};
