import { mask } from '../../engine/mask.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const flame = (name: string, x: number) => sprite(name, 'fire', { at: [x, 80], anchor: [0.5, 0.16], leastGrip: 90 });

export default levelScene(
  '绳子能烧一小时，半小时烧完它！',
  sprite('laboratory', 'laboratory', { at: [0, -60] }),
  sprite('professor', 'professor', { at: [0, -190] }),
  sprite('hourHand', 'hourHand', { at: [0, 221], anchor: [0.5, 0.18] }),
  sprite('hand', 'hand', { at: [0, 221], anchor: [0.5, 0.12] }),
  mask('rope', { at: [-235, 80], size: [470, 44], anchor: [0, 0.5] }, sprite('', 'rope', { at: [235, 0] })),
  flame('fire_1', -235),
  flame('fire_2', 235),
);

export const texts: LevelTexts = {
  win: '两头一起烧，快一倍！',
  over: '教授看看钟：不多不少一小时',
  tips: ['绳子有几个头？你又有几根手指？', '两根手指同时点绳子两头的火苗'],
  share: '一根绳子，就是教授的闹钟！',
};
