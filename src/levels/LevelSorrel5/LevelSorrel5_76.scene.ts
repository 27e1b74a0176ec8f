import { row } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '早上饿得慌，晚上吃不下',
  sprite('morning', 'morning', { at: [0, 125] }),
  sprite('evening', 'evening', { at: [0, -245] }),
  sprite('hungry', 'hungry', { at: [-130, 130] }),
  sprite('full', 'full', { at: [-130, -240] }),
  sprite('', 'table', { at: [110, 34] }),
  sprite('', 'table', { at: [110, -336] }),
  sprite('plate', 'plate', { at: [110, 92] }),
  sprite('', 'plate', { at: [110, -278] }),
  ...row(2, 84, (x, index) => sprite(`bun${index}`, 'bun', { at: [110 + x, -256], in: 'buns' })),
  sprite('bun2', 'bun', { at: [110, -200], in: 'buns' }),
);

export const texts: LevelTexts = {
  win: '晚上省一个，早上就不饿啦！',
  over: '太阳喊饿，月亮喊撑',
  tips: ['晚上剩下的，什么时候正缺？', '把晚上的一个包子拖到早上的盘子里'],
  share: '早上饿，晚上撑，这一天怎么安排？',
};
