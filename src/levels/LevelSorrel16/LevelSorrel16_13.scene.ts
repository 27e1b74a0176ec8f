import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '沙滩上的等式不对，改一改',
  sprite('beach', 'beach', { at: [0, -60] }),
  sprite('catFish', 'catFish', { at: [-60, 40] }),
  sprite('equation', 'equation', { at: [208, 30] }),
  sprite('cat', 'cat', { at: [-100, -216] }),
  sprite('fish', 'fish', { at: [100, -216] }),
);

export const texts: LevelTexts = {
  win: '鱼进了肚子，只剩一只猫！',
  over: '螃蟹横着算了一遍，还是不对',
  tips: ['鱼去了小猫的肚子里，那等式里呢？', '用手指来回擦沙子上的“+鱼”，把它擦平'],
  share: '猫加鱼，怎么只剩一只猫？',
};
