import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '想喝西瓜汁，可没有榨汁机',
  sprite('beach', 'beach', { at: [0, -60] }),
  sprite('girl', 'girl1', { at: [158, 52] }, node('girlCheckNode', { at: [-30, 30], size: [90, 170] })),
  sprite('desk', 'desk', { at: [125, -153] }),
  sprite('boy', 'boy1', { at: [-180, -100] }, node('boyCheckNode', { at: [0, 30], size: [150, 250] })),
  sprite('juice', 'juice', { at: [35, -10], active: false }),
  sprite('spoon', 'spoon', { at: [45, -55] }),
  sprite('cup', 'cup1', { at: [230, -5] }),
  sprite('watermelon', 'watermelon', { at: [45, -335] }),
  sprite('banana', 'banana1', { at: [215, -345] }),
);

export const texts: LevelTexts = {
  win: '有这手劲，还要什么榨汁机！',
  over: '她渴得直咽口水，越咽越渴',
  tips: ['谁的手劲大得能捏扁西瓜？', '把西瓜拖给大力士，再把装满西瓜汁的杯子拖给女孩'],
  share: '没有榨汁机，西瓜汁从哪儿来？',
};
