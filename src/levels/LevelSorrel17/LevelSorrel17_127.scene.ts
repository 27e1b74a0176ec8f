import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '学老祖宗钻木取火，暖暖身子',
  sprite('cave', 'cave', { at: [0, -60] }),
  sprite('man', 'man', { at: [-104, -50] }),
  sprite('wood', 'wood', { at: [70, -282] }),
  sprite('smoke', 'smoke', { at: [70, -190], active: false }),
  sprite('fire', 'fire', { at: [70, -190], active: false }),
  node('checkNode', { at: [70, -276], size: [250, 90] }),
  sprite('weapon', 'weapon', { at: [220, -44] }),
  sprite('hat', 'hat', { at: [-104, 74] }),
);

export const texts: LevelTexts = {
  win: '草帽没了，火可旺了！',
  over: '他打着哆嗦：还缺点什么呢？',
  tips: ['山洞里有什么又干又好烧？', '把草帽拖到木头上，来回擦'],
  share: '山洞里好冷，你会钻木取火吗？',
};
