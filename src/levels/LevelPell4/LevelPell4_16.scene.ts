import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '猫头鹰睡得真香，叫醒它',
  sprite('hills', 'hills', { at: [0, -60] }),
  sprite('tree', 'tree', { at: [110, -79] }),
  sprite('blackNode', 'night', { at: [0, -60], active: false }),
  sprite('bird', 'bird1', { at: [128, -70] }),
  // It has gone when its middle has.
  sprite('sun', 'sun', { at: [-208, 208] }, node('core', { size: [40, 40] })),
);

export const texts: LevelTexts = {
  win: '天黑啦，猫头鹰起床上班',
  over: '嘘，人家正梦到精彩的地方',
  tips: ['猫头鹰什么时候才有精神？', '把太阳拖到屏幕外面，天就黑了'],
  share: '怎么敲树都没用，谁能叫醒猫头鹰？',
};
