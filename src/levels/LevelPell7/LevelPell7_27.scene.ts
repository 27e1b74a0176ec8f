import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '证件照怎么拍才最好看？',
  sprite('', 'studio', { at: [0, -60] }),
  node('camera', { at: [231, 86], size: [110, 110] }),
  sprite('girl', 'girl', { at: [0, 67] }),
  sprite('expression', 'expression2', { at: [0, 124] }),
  sprite('button', 'button', { at: [166, -292] }),
  sprite('ring', 'ring', { at: [-236, -240] }),
  sprite('lipstick', 'lipstick', { at: [-212, -352] }),
  sprite('wig', 'wig', { at: [-62, -290] }),
  sprite('bag', 'bag', { at: [166, -272] }),
);

export const texts: LevelTexts = {
  win: '咔嚓！笑一笑，最好看！',
  over: '咔嚓！不满意，删了重拍',
  tips: ['相机的线通到哪儿去了？', '把手提包拖开，点下面的“笑一个”'],
  share: '证件照总拍不好看，差了点什么？',
};
