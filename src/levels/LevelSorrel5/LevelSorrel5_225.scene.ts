import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { customTextManager, nameTag } from '../../level/panels/CustomTextManager.ts';

export default levelScene(
  '她热得头顶冒火，快帮她降温！',
  sprite('beach', 'beach', { at: [0, -60] }),
  sprite('water', 'water1', { at: [-166, -70] }),
  sprite('girl', 'girl1', { at: [150, -180] }, nameTag('B', [0, 208])),
  sprite('boy', 'boy1', { at: [-127, -180] }, nameTag('A', [0, 180])),
  // Whoever stands beside the wheel hides none of it from a finger.
  node('wheel', { at: [-272, -67], size: [110, 110] }),
  sprite('rain', 'rain', { at: [-127, -70], active: false }),
  node('boyCheckNode', { at: [-127, -180] }),
  node('girlCheckNode', { at: [150, -180] }),
  customTextManager({ people: 2 }),
);

export const texts: LevelTexts = {
  win: '哗啦啦，火气全消了！',
  over: '太阳见了她，都往后退了退',
  tips: ['淋浴喷头下面，站的是谁？', '把她拖到喷头下，和他换个位置，再点红色水阀'],
  share: '头顶都冒火了，怎么才能凉快下来？',
};
