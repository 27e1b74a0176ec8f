import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '太阳刺眼，小幽灵睡不着',
  sprite('bedroom', 'bedroom', { at: [0, -60] }),
  sprite('windowSpr', 'windowSpr', { at: [-150, 160] }),
  sprite('bed', 'bed', { at: [0, -220] }),
  sprite('ghost', 'ghost', { at: [0, -135] }),
  inFrame(sprite('quilt', 'quilt', { at: [0, -290] })),
  sprite('sunshine', 'sunshine', { at: [-68, -25] }),
  sprite('milk', 'milk', { at: [-222, -194] }),
  sprite('remote', 'remote', { at: [222, -189] }),
  sprite('clock', 'clock', { at: [160, 150] }),
);

export const texts: LevelTexts = {
  win: '圆钟当窗帘，晚安！',
  over: '小幽灵翻了个身，晒另一面',
  tips: ['屋里有什么和窗户一样又圆又大？', '把墙上的钟拖到窗户上，挡住太阳'],
  share: '没有窗帘，怎么挡住太阳？',
};
