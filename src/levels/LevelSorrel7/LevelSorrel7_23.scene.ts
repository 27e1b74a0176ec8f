import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '她淋成落汤鸡，快暖暖她！',
  sprite('street', 'street', { at: [0, -60] }),
  sprite('boy', 'boy', { at: [-150, -150] }),
  sprite('smoke', 'smoke', { at: [127, 20], opacity: 0 }),
  sprite('girl', 'girl', { at: [127, -187] }),
  sprite('clothes', 'clothes', { at: [122, -222] }),
  sprite('hand1', 'hand1', { at: [-114, -132], anchor: [0.5, 0.93] }, sprite('hand2', 'hand2', { at: [0, -148] })),
);

export const texts: LevelTexts = {
  win: '热水袋贴后背，浑身冒热气！',
  over: '她抖得雨点都拐了弯',
  tips: ['他手里拎着的是什么？', '按住他的胳膊往右上方转，把热水袋贴到她背上'],
  share: '淋了一身雨，怎么一下子就暖和了？',
};
