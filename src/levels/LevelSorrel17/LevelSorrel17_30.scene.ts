import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '谁飞得最高？',
  sprite('meadow', 'meadow', { at: [0, -60] }),
  sprite('airplane', 'airplane', { at: [190, 165] }),
  sprite('cloud', 'cloud', { at: [-175, 180] }),
  sprite('eagle', 'eagle', { at: [5, 60] }),
  sprite('hotairballoon', 'hotairballoon', { at: [-190, -30] }),
  sprite('pig', 'pig', { at: [-140, -270] }),
  sprite('baby', 'baby', { at: [150, -290] }),
);

export const texts: LevelTexts = {
  win: '人类早就飞上月球啦！',
  over: '它还飞不出天空呢',
  tips: ['天空外面，还有更高的地方', '人类去过月球，点一下宝宝'],
  share: '谁飞得最高？一半的人都猜错了',
};
