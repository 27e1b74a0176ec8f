import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '大船要撞上冰山了，快救救它',
  sprite('arctic', 'arctic', { at: [0, -60] }),
  sprite('ice', 'ice', { at: [200, -59] }),
  sprite('ship', 'ship', { at: [-135, -30] }),
  sprite('water', 'water', { at: [0, -249] }),
  sprite('bt', 'bt', { at: [-130, -330] }),
);

export const texts: LevelTexts = {
  win: '冰山潜水去啦，一路顺风！',
  over: '船长捂住眼，又从指缝里偷看',
  tips: ['船不会拐弯，冰山会不会让路？', '把冰山往下拖进水里，再点“开船”'],
  share: '船不会拐弯，冰山不让路，咋办？',
};
