import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { typedAnswer } from '../../level/pads/TypedAnswer.ts';

export default levelScene(
  '又是送分题，答案是几？',
  sprite('dog', 'dog', { at: [0, -60] }),
  node(
    'mouth',
    { at: [0, -112], size: [330, 350], clips: true },
    sprite('icon2', 'icon2', { at: [0, 102] }, sprite('', 'icon1', { at: [104, 5], in: 'iconArr' })),
  ),
  sprite('muzzle', 'muzzle', { at: [0, 97] }),
  typedAnswer('answer', { at: [0, -354], maxLength: 6 }),
);

export const texts: LevelTexts = {
  win: '1+1+1=3，小狗只送了一半',
  over: '小狗含着笑，这分没那么好拿',
  tips: ['小狗嘴里还叼着什么？', '把卷子往下拖：1+1+1，输入3'],
  share: '1+1等于几？这回真不是2！',
};
