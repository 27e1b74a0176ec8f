import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const SIDE = 86;

/** The sixteen cells in rows of four, each with the flag that marks it. */
const circles = Array.from({ length: 16 }, (_, index) =>
  sprite(`circle${index + 1}`, 'circle', {
    at: [SIDE * ((index % 4) - 1.5), SIDE * (1.5 - Math.floor(index / 4))],
    opacity: 0,
    in: 'circleArr',
  }),
);

export default levelScene(
  '就差最后一步！雷都在哪儿？',
  sprite('office', 'office', { at: [0, -60] }),
  sprite('grid', 'grid', { at: [0, 85] }, ...circles),
  sprite('girl2', 'girl2', { at: [-15, -310], opacity: 0 }),
  sprite('girl1', 'girl1', { at: [-190, -276] }),
  sprite('box', 'box', { at: [175, -309] }),
  sprite('eye', 'eye', { at: [175, -314], active: false }),
);

export const texts: LevelTexts = {
  win: '没翻开的，全是雷！',
  over: '她大气不敢出，生怕踩响一颗',
  tips: ['数字5的身边，有几格没翻开？', '把没有数字的9个格子各点一下，都插上小旗'],
  share: '老电脑里的这一局，你还会玩吗？',
};
