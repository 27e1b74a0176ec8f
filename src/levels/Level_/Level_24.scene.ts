import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '他老做鬼脸，我不想看见他',
  sprite('roof', 'roof', { at: [0, -60] }),
  sprite('boy', 'boy', { at: [0, -84] }),
  sprite('blood', 'blood', { at: [40, -205], active: false }),
  sprite('gun', 'gun', { at: [185, -290] }),
  sprite('bomb1', 'bomb1', { at: [-170, -280] }),
  sprite('curtain', 'curtain', { at: [-170, -270] }),
  sprite('thumb', 'thumb', { at: [0, -174], active: false }),
);

export const texts: LevelTexts = {
  win: '挡得严严实实，眼不见为净！',
  over: '鬼脸第二十八号，隆重上映',
  tips: ['窗帘和水枪都靠不住，你手上有什么？', '用手指挡住他，别松手，等两秒'],
  share: '他一直冲我做鬼脸，怎么才能看不见？',
};
