import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '吓她一跳，让她别再打嗝了',
  sprite('bg', 'bg', { at: [0, -60] }),
  sprite('girl', 'girl1', { at: [-175, -95] }),
  sprite('siren', 'siren', { at: [195, -110] }),
  sprite('water', 'water', { at: [15, -128] }),
  sprite('poison', 'poison', { at: [-170, -327] }),
  sprite('urine', 'urine', { at: [190, -345] }),
  sprite('octopus', 'octopus', { at: [30, 100], scale: 0.3, active: false }),
);

export const texts: LevelTexts = {
  win: '章鱼一抱，嗝都吓跑啦！',
  over: '她刚说“好了”——嗝！',
  tips: ['水晶球里好像有什么，平时是怎么玩的？', '摇几下手机，再把跳出来的章鱼拖给打嗝的女孩'],
  share: '她一直打嗝，谁能吓她一跳？',
};
