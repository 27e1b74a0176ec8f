import { node } from '../../engine/plan.ts';
import { AREA } from '../../engine/scenes.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { keypad } from '../../level/pads/Keypad.ts';

export default levelScene(
  '买下这辆小车，要付多少钱？',
  sprite('workshop', 'workshop', { at: [0, -60] }),
  sprite('car', 'car', { at: [70, -60] }),
  sprite('boy', 'boy', { at: [-190, -230] }),
  sprite('icon', 'icon', { at: [120, -305] }, node('passwordNode', { size: [260, 140] })),
  sprite('list', 'list', { at: [0, 185] }),
  node(
    'mainLayer',
    { size: [AREA.width, AREA.height], active: false },
    sprite('password', 'password', { at: [0, -170] }, keypad('keypad', { at: [0, 0], scale: 0.8, forgets: 0 })),
  ),
);

export const texts: LevelTexts = {
  win: '四个轮子都算上，正好172元！',
  over: '小车手戴好头盔，价钱没对上',
  tips: ['一个轮子12元，小车有几个轮子？', '点“付款”，输入172，再点“确定”'],
  share: '车身、方向盘、轮子，总价你会算吗？',
};
