import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '琴房钥匙被弟弟藏了，快开门！',
  sprite('room', 'room', { at: [0, -60] }),
  sprite('door', 'door1', { at: [130, -71] }, node('doorCheckNode', { at: [-50, -20], size: [160, 280] })),
  sprite('boy', 'boy', { at: [-165, -105] }, node('keyCheckNode', { at: [0, -62], size: [70, 60] })),
  sprite('pin', 'pin', { at: [-200, -342] }),
  sprite('axe', 'axe', { at: [0, -342] }),
  sprite('key', 'key', { at: [-165, -167], scale: 0 }),
  sprite('magnet', 'magnet', { at: [195, -342] }),
);

export const texts: LevelTexts = {
  win: '磁铁一吸，钥匙乖乖上钩！',
  over: '琴房里的钢琴，闲出了灰',
  tips: ['弟弟的口袋鼓鼓的，里面是什么形状？', '把磁铁拖到弟弟的口袋上，再把吸出来的钥匙拖到门上'],
  share: '琴房进不去，弟弟却在一旁偷笑！',
};
