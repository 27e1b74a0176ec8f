import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

export default levelScene(
  [word('', '小猫想吃'), sprite('fish', 'fish', { leastGrip: 90 }), word('', '，去哪儿找？')],
  sprite('', 'bank', { at: [0, -60] }),
  sprite('river', 'river', { at: [0, 24] }),
  sprite('collider', 'hungry', { at: [0, -250] }),
);

export const texts: LevelTexts = {
  win: '题目里的鱼，真香！',
  over: '小猫的肚子，也喵喵叫了',
  tips: ['除了河里，还有哪儿有鱼？', '把题目里的鱼拖给小猫'],
  share: '小猫饿得喵喵叫，鱼在哪儿？',
};
