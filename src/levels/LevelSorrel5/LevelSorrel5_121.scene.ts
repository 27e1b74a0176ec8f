import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '王子最喜欢哪位公主？',
  node(
    'mainLayer',
    {},
    sprite('hall', 'hall', { at: [180, -60] }),
    sprite('girl1', 'girl1', { at: [0, -185] }),
    sprite('girl2', 'girl2', { at: [190, -165] }),
    sprite('girl3', 'girl3', { at: [440, -185] }),
  ),
);

export const texts: LevelTexts = {
  win: '原来在这儿，王子找了好久！',
  over: '王子的小心脏，跳得好平静',
  tips: ['王子想着谁？大厅好像还没到头', '把画面往左拖，点右边那位红头发的公主'],
  share: '王子的心上人不在画面里，你找得到吗？',
};
