import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '两张钞票，哪张更值钱？',
  sprite('garden', 'garden', { at: [0, -60] }),
  sprite('girl', 'girl', { at: [0, -50] }),
  sprite('money1', 'money1', { at: [-133, -286], rotation: -3 }),
  sprite('money2', 'money2', { at: [131, -292], rotation: 3 }),
);

export const texts: LevelTexts = {
  win: '40元是她画的，10元才能花！',
  over: '她捂着嘴，肩膀一抖一抖',
  tips: ['你见过面值40元的钞票吗？', '点10元的那张钞票'],
  share: '她递来两张钞票，你会挑哪张？',
};
