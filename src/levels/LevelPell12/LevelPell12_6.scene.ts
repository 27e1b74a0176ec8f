import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '没带演出服，怎么跳草裙舞？',
  sprite('setting', 'setting', { at: [0, -60] }),
  sprite('girl', 'girl', { at: [0, -140] }),
  sprite('hula_skirt', 'hula_skirt', { at: [0, -232], opacity: 0 }),
  // Each reaches from her hand to her middle: whatever one gives her, she takes it.
  node('coco_1_collider', { at: [-134, -28], size: [180, 220], anchor: [0.26, 0.78] }),
  node('coco_2_collider', { at: [134, -28], size: [180, 220], anchor: [0.74, 0.78] }),
  sprite('love', 'love', { at: [165, 190] }),
  sprite('ask', 'ask', { at: [165, 196] }),
  sprite('grass', 'grass', { at: [-205, -322] }),
  sprite('coco_1', 'coco', { at: [135, -322] }),
  sprite('coco_2', 'coco', { at: [230, -310] }),
  // Her fingers lie round whatever she shakes.
  sprite('', 'fist', { at: [-133, -69] }),
  sprite('', 'fist', { at: [133, -69] }),
);

export const texts: LevelTexts = {
  win: '草裙配椰壳沙锤，开跳！',
  over: '椰子树都扭起来了，就差她',
  tips: ['沙滩上有什么能穿，有什么能摇？', '把草拖到她腰间当裙子，再把两个椰壳沙锤分别拖到她两只手里'],
  share: '海边开舞会，她却没带演出服',
};
