import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

const places: [number, number][] = [
  [-145, 42],
  [145, 42],
  [-145, -248],
];
const headOf = ([x, y]: [number, number]): [number, number] => [x, y + 111];
const rightPlace: [number, number] = [145, -248];

export default levelScene(
  '哪位圣诞老人不一样？让他露馅',
  sprite('', 'roofs', { at: [0, -60] }),
  node('santas', {}, ...places.map(at => sprite('', 'santa1', { at }))),
  sprite('rightSanta', 'santa2', { at: rightPlace }),
  inFrame(node('hats', {}, ...places.map(at => sprite('', 'hat', { at: headOf(at) })))),
  sprite('rightHat', 'hat', { at: headOf(rightPlace) }),
);

export const texts: LevelTexts = {
  win: '他的帽子底下，住着小鸡！',
  over: '四把白胡子，笑得一起抖',
  tips: ['脸和衣服一模一样，还有哪儿没看到？', '把右下角那位的帽子拖到一边'],
  share: '四位圣诞老人，谁带着小秘密？',
};
