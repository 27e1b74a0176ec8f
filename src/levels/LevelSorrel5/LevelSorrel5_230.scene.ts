import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { customTextManager, nameTag } from '../../level/panels/CustomTextManager.ts';

export default levelScene(
  '他偷了她的包，快英雄救美！',
  sprite('orchard', 'orchard', { at: [0, -60] }),
  sprite('tree', 'tree', { at: [15, 20] }),
  sprite('girl', 'girl', { at: [-195, -190] }, nameTag('B', [0, 160])),
  sprite('man', 'man1', { at: [20, -220] }, nameTag('C', [-88, 92])),
  sprite('boy', 'boy1', { at: [202, -215] }, nameTag('A', [0, 128])),
  sprite('slipper', 'slipper', { at: [-85, -360] }),
  sprite('dizzy', 'dizzy1', { at: [20, -75], active: false }),
  sprite('apple', 'apple', { at: [20, 85], leastGrip: 160 }),
  customTextManager(),
);

export const texts: LevelTexts = {
  win: '咚！正中脑门，包回来啦！',
  over: '披风很帅，包没抢回来',
  tips: ['小偷头顶上有什么？', '快速连点四下苹果，让它掉下来砸中小偷'],
  share: '小偷就在树下，你能把包抢回来吗？',
};
