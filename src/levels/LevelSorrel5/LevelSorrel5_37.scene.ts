import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '她呼噜震天响，快把她叫醒！',
  sprite('room', 'room', { at: [0, -60] }),
  sprite('girl', 'girl1', { at: [-45, 192] }, node('girlCheckNode', { at: [-20, -38], size: [100, 100] })),
  sprite('quilt', 'quilt', { at: [60, 144] }),
  sprite('cat', 'cat', { at: [-183, -85] }),
  sprite('effects', 'effects', { at: [54, -60], active: false }),
  sprite('clock', 'clock', { at: [-190, -320] }),
  sprite('firecrackers', 'firecrackers', { at: [-20, -320] }),
  sprite('microphone', 'microphone', { at: [165, -315] }),
);

export const texts: LevelTexts = {
  win: '这么响的呼噜，把她自己吵醒了！',
  over: '下铺的小猫，熬出了黑眼圈',
  tips: ['屋里什么声音最响？怎么让它更响？', '把话筒拖到她嘴边'],
  share: '上铺打呼噜，楼下都听得见！',
};
