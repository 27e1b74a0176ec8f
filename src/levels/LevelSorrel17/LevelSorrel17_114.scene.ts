import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '把鱼烤好，再喂给小猫',
  sprite('beach', 'beach', { at: [0, -60] }),
  sprite('cat', 'cat', { at: [126, -60], scale: 1.3 }),
  sprite('fire', 'fire', { at: [-155, -138], scale: 1.1 }),
  sprite('bucket', 'bucket', { at: [200, -325] }),
  sprite('fish', 'fish1', { at: [-140, -336] }),
);

export const texts: LevelTexts = {
  win: '外焦里嫩，小猫吃得只剩骨头！',
  over: '小猫的口水，快滴到爪子上了',
  tips: ['鱼烤到什么颜色才刚刚好？', '把鱼拖到火上烤两秒，一变金黄就拖给小猫'],
  share: '小猫只吃烤得刚刚好的鱼',
};
