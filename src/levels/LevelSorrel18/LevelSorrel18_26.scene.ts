import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

const cushion = (name: string, x: number) => sprite(name, 'cushion', { at: [x, -345], in: 'cushionArr' });

export default levelScene(
  '信任游戏：往后倒，别摔疼！',
  sprite('yard', 'yard', { at: [0, -60] }, node('checkNode', { at: [-5, -108], size: [220, 140] })),
  cushion('cushion1', -192),
  cushion('cushion2', 0),
  cushion('cushion3', 192),
  inFrame(sprite('man', 'man', { at: [-175, -80] })),
  sprite('bubble', 'bubble', { at: [-140, 130] }),
  sprite('boy', 'boy', { at: [190, 88] }),
);

export const texts: LevelTexts = {
  win: '朋友靠不住，垫子靠得住！',
  over: '朋友拍着胸脯，手有点抖',
  tips: ['万一没人接，他会摔在哪儿？', '把一块垫子拖到台子前的空地上，再点台上的男孩'],
  share: '“放心倒，我接着你！”你敢倒吗？',
};
