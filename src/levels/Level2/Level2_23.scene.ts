import { button, methodsOf } from '../../engine/button.ts';
import { node } from '../../engine/plan.ts';
import { AREA } from '../../engine/scenes.ts';
import { sprite } from '../../engine/sprite.ts';
import { caption, type LevelTexts, levelScene } from '../../level/levelScene.ts';
import type { Level2_23 } from './Level2_23.ts';

const its = methodsOf<Level2_23>();

// What lies between them is an answer, too.
const box = (name: string, x: number, y: number) =>
  sprite(name, name, { at: [x, y], in: 'boxArray', depth: 1, leastGrip: 0 });

export default levelScene(
  '选出最大的长方形，再点确定',
  box('box', -125, 190),
  box('box1', 195, 122),
  box('box2', -205, -28),
  box('box3', -12, -28),
  box('box4', -140, -232),
  box('box5', 165, -222),
  // The last one in the list, and behind all others.
  node('screen', { size: [AREA.width, AREA.height], in: 'boxArray' }),
  sprite('bigLayer', 'frame', { depth: 2, active: false }),
  button('ok', its.clickBt, { picture: 'ok', at: [0, -384], depth: 1 }, caption('确定', { color: '#fffaf0' })),
);

export const texts: LevelTexts = {
  win: '手机屏幕，才是最大的！',
  over: '巧克力挺起胸，也想争一争',
  tips: ['这些东西全都装在哪个长方形里？', '点空白的地方，选中整个屏幕，再点“确定”'],
  share: '门、黑板、地毯，哪个长方形最大？',
};
