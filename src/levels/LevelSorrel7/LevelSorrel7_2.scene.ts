import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '她急坏了，怎么进厕所？',
  sprite('park', 'park', { at: [0, -60] }),
  sprite('bg', 'bg', { at: [125, -55] }, node('girlCheckNode', { at: [72, 152], size: [130, 130] })),
  sprite('water', 'water', { at: [-178, -345], active: false }),
  sprite('girl', 'girl', { at: [-195, -205] }, sprite('face', 'face', { active: false })),
  sprite('glasses', 'glasses', { at: [-177, -365] }),
  inFrame(
    sprite(
      'boy',
      'boy',
      { at: [-30, -225] },
      node('boyCheckNode', { at: [0, -20], size: [110, 220] }),
      sprite('bubble', 'bubble', { at: [-36, 178] }),
    ),
  ),
  sprite('horn', 'horn', { at: [200, -355] }),
);

export const texts: LevelTexts = {
  win: '灯牌一换，轮到女生啦！',
  over: '她假装看风景，脚却停不下来',
  tips: ['厕所只有一间，现在轮到谁用？', '点门上灯牌里的“女”字'],
  share: '只有一间厕所，怎么轮到她？',
};
