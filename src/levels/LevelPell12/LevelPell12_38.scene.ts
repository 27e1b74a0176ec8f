import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { customTextManager, nameTag } from '../../level/panels/CustomTextManager.ts';

export default levelScene(
  '他感冒了，纸巾却用完了',
  sprite('flats', 'flats', { at: [0, -60] }),
  sprite('door_1', 'door_1', { at: [0, -70] }),
  sprite('door_2', 'door_2', { at: [0, -70], active: false }),
  sprite('toilet_1', 'toilet', { at: [-186, -235] }),
  sprite('boy', 'boy', { at: [-180, -200] }, nameTag('A', [-10, 166])),
  sprite('toilet_2', 'toilet_2', { at: [186, -235] }),
  sprite('role_1', 'role_1', { at: [185, -200] }, nameTag('B', [10, 170])),
  sprite('voice', 'voice', { at: [0, 130], opacity: 0 }),
  sprite('text', 'text', { at: [5, 155], active: false }),
  customTextManager({ people: 2 }),
);

export const texts: LevelTexts = {
  win: '邻居送来一大盒纸巾！',
  over: '鼻子发来警报：快撑不住了',
  tips: ['隔壁会不会有纸巾？只敲一下，他听得见吗？', '快速连点五下中间的门'],
  share: '鼻涕要流下来了，纸巾在哪儿？',
};
