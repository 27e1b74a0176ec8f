import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '前面有冰山！让船平安开过去',
  sprite('night', 'night', { at: [0, -60] }),
  sprite('ice', 'ice', { at: [180, 0] }),
  sprite('ship', 'ship', { at: [-146, -68], scale: 0.86 }),
  sprite('water', 'water', { at: [0, -285] }),
  sprite('bt', 'bt', { at: [0, -330] }),
);

export const texts: LevelTexts = {
  win: '冰山擦没了，全速前进！',
  over: '咚！船头撞出个大包',
  tips: ['手冷了，搓一搓就热。冰山呢？', '用手指来回擦冰山，擦没了再点“开船”'],
  share: '冰山挡路，船长急得直冒汗！',
};
