import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '他离屏幕太近了，快帮帮他',
  sprite('room', 'room', { at: [0, -60] }),
  sprite(
    'boy',
    'boy1',
    { at: [8, -126], scale: 0.92 },
    node('headNode', { at: [-20, 90], size: [20, 20] }),
    node('tableCheckNode', { at: [14, -143], size: [220, 144], in: 'chair' }),
    node('backCheckNode', { at: [100, 5], size: [60, 180], in: 'chair' }),
  ),
  // Quick taps on the back of the chair stay where it was when it has rolled on.
  node('firstBackNode', { at: [100, -121], size: [56, 166], in: 'chair' }),
  sprite('table', 'table', { at: [-167, -165] }),
  sprite('paper', 'paper1', { at: [-182, -250] }),
);

export const texts: LevelTexts = {
  win: '离远一点，眼睛舒服多了！',
  over: '鼻尖在屏幕上印了个圆点',
  tips: ['椅子上的按钮是干什么的？', '点四下椅子上的按钮，椅子就退远了'],
  share: '鼻尖都碰到屏幕了，他还不肯停！',
};
