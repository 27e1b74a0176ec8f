import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '一杯太烫，一杯太冰，怎么喝？',
  sprite('gym', 'gym', { at: [0, -60] }),
  sprite('role', 'role', { at: [0, 85] }),
  sprite('bench', 'bench', { at: [0, -270] }),
  sprite('water_1', 'water_1', { at: [-190, -75] }),
  sprite('water_2', 'water_2', { at: [190, -75] }),
  sprite('water_3', 'water_3', { at: [0, -75], active: false }),
);

export const texts: LevelTexts = {
  win: '不冷不热，咕咚咕咚！',
  over: '烫嘴的烫嘴，冻牙的冻牙',
  tips: ['热的和冰的，能不能交个朋友？', '把一杯水拖到另一杯上，兑成温水'],
  share: '嗓子冒烟了，两杯水却一口也喝不了！',
};
