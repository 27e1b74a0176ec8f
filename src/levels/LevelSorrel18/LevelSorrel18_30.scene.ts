import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const eye = (name: string, x: number, leastGrip?: number) =>
  sprite(name, 'eye', { at: [x, 31], in: 'eyeArr', leastGrip });

export default levelScene(
  '情侣玩手机，让他们看最想看的',
  sprite('couple', 'couple', { at: [0, -60] }),
  node('boy', { at: [-150, -70], size: [240, 480] }),
  node('girl', { at: [140, -70], size: [240, 480] }),
  eye('eye1', -145, 84),
  eye('eye2', -62, 84),
  eye('eye3', 46, 84),
  eye('eye4', 130, 84),
);

export const texts: LevelTexts = {
  win: '自己的不看，专看对方的！',
  over: '他说随便看看，她也说随便看看',
  tips: ['自己的手机和对方的，哪个更让人好奇？', '把两人的目光都拖向对方的手机'],
  share: '两个人，两部手机，眼睛往哪儿看？',
};
