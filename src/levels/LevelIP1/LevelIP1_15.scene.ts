import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '公主在宫里等他，怎么进去？',
  sprite('garden', 'garden', { at: [0, -60] }),
  inFrame(
    sprite('sun', 'sun', { at: [50, 222] }),
    sprite('tribal', 'tribal', { at: [-120, 20] }),
    sprite('cloud', 'cloud', { at: [60, 210] }),
  ),
  sprite('soldiers1', 'soldiers1', { at: [-218, -215] }),
  sprite('soldiers2', 'soldiers1', { at: [-22, -215] }),
  sprite('stone', 'stone', { at: [90, -230] }),
  sprite('boy', 'boy1_1', { at: [205, -285] }),
);

export const texts: LevelTexts = {
  win: '太阳一照，斗篷金光闪闪！',
  over: '公主左等右等，茶都喝淡了',
  tips: ['灰斗篷怎样才能金光闪闪？', '先把云拖开，再把他往左拖进宫门'],
  share: '守卫只让金斗篷进门，怎么办？',
};
