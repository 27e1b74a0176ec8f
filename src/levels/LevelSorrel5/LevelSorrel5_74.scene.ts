import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '太热啦，快给她降降温！',
  sprite('desert', 'desert', { at: [0, -60] }),
  sprite('rain1', 'rain', { at: [-10, 75] }),
  sprite('body', 'body', { at: [0, -225] }),
  sprite('clothe', 'clothe', { at: [0, -225] }),
  sprite('rain2', 'rain2', { at: [-10, -120], active: false }),
  sprite('cloud', 'cloud', { at: [0, 165] }),
  sprite('column', 'column', { at: [0, -60] }),
  inFrame(sprite('pole', 'pole', { at: [0, -10] })),
);

export const texts: LevelTexts = {
  win: '哗啦啦，淋着雨真凉快！',
  over: '连仙人掌都想喝冰水了',
  tips: ['明明在下雨，雨都落到哪儿去了？', '把遮雨棚往上拖，一直拖到乌云上面'],
  share: '头顶有雨，怎么还是热得冒汗？',
};
