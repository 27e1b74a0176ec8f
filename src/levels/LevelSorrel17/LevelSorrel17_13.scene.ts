import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '用风景拼一个樱桃冰淇淋',
  sprite('evening', 'evening', { at: [0, -60] }),
  sprite('sun2', 'sun2', { at: [-160, 55] }),
  sprite('mountain', 'mountain', { at: [150, -165] }),
  sprite('cloud1', 'cloud1', { at: [-170, 240] }),
  // Its place is near its top, where a cherry would lie.
  sprite('cloud2', 'cloud2', { at: [140, 215], anchor: [0.5, 0.8] }),
  sprite('house', 'house', { at: [-110, -245] }),
  sprite('brickle', 'brickle', { at: [-110, -190], anchor: [0.5, 1] }),
  sprite('sun1', 'sun1', { at: [-160, 55] }),
);

export const texts: LevelTexts = {
  win: '云朵味的，要来一口吗？',
  over: '风景真好，就是舔不着',
  tips: ['云像冰淇淋球，谁像蛋筒和樱桃？', '把太阳和帐篷上的三角旗拖到大云上'],
  share: '风景里藏着一个冰淇淋！',
};
