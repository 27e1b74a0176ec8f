import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '哪只动物的个头最大？',
  sprite('', 'savanna', { at: [0, -60] }),
  inFrame(sprite('dinosaur', 'dinosaur', { at: [165, -8], scale: 0.32 })),
  sprite('giraffe', 'giraffe', { at: [-180, 50] }),
  sprite('elephant', 'elephant', { at: [0, -70] }),
  sprite('crocodile', 'crocodile', { at: [-135, -325] }),
  sprite('mouse', 'mouse', { at: [112, -258] }),
);

export const texts: LevelTexts = {
  win: '走近一看，它才是大块头！',
  over: '真正的大块头还没吭声',
  tips: ['远处的那位，真的有那么小吗？', '点一下远方山坡上的恐龙'],
  share: '眼前这只最大？你的眼睛可能骗了你',
};
