import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const pipe = (number: number, x: number) =>
  node(
    `pipe_${number}`,
    { at: [x, -180] },
    sprite('switch', `switch_${number}`, { at: [0, -176] }),
    sprite('back', `back_${number}`, { at: [0, 92] }),
    sprite('mouse', 'mouse', { at: [0, 112], active: number === 1 }),
    sprite('front', `front_${number}`, { at: [0, -3] }),
    sprite('lid', `lid_${number}`, { at: [0, 108], active: false }),
  );

export default levelScene(
  '别让老鼠吓着路人，抓住它！',
  sprite('', 'street', { at: [0, -60] }),
  node(
    'errorColliders',
    { at: [0, 55] },
    sprite('errorCollider', 'lady', { at: [-110, 5] }),
    sprite('errorCollider', 'gentleman', { at: [110, 5] }),
  ),
  pipe(1, -190),
  pipe(2, 0),
  pipe(3, 190),
);

export const texts: LevelTexts = {
  win: '没处逃了，老鼠举白旗！',
  over: '老鼠冲你吐舌头，略略略',
  tips: ['老鼠总有别的出口。脚下的按钮管什么用？', '点另外两根管子下的按钮，盖上盖子，再点老鼠'],
  share: '三根管子一只老鼠，你抓得住它吗？',
};
