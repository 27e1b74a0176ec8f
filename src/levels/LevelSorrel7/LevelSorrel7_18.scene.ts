import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { typedAnswer } from '../../level/pads/TypedAnswer.ts';

export default levelScene(
  '她藏了一句悄悄话，是什么？',
  sprite('attic', 'attic', { at: [0, -60] }),
  sprite('sofa', 'sofa', { at: [0, -140] }),
  sprite('note', 'note', { at: [120, -92] }),
  inFrame(
    sprite('girl1', 'girl1', { at: [-130, -75] }, sprite('girl2', 'girl2', { active: false })),
    sprite('pillow', 'pillow', { at: [126, -104] }),
  ),
  typedAnswer('editBox', { at: [0, -354], maxLength: 6 }),
);

export const texts: LevelTexts = {
  win: '悄悄话被你看见，她脸红了！',
  over: '她差点说漏嘴，又咽了回去',
  tips: ['枕头压着一张字条，一根手指拖得动吗？', '两根手指同时按住枕头拖开，看清字条，输入“我喜欢你”'],
  share: '她的悄悄话藏在哪儿？',
};
