import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { caption, type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

/** Between the first two boxes there is room for a point. */
const boxes = [-222, -80, 34];
const trayed = [-200, -80, 40];

export default levelScene(
  [word('', '最轻的才是No'), sprite('spot', 'spot', { leastGrip: 80 }), word('', '1，怎么摆？')],
  sprite('', 'stadium', { at: [0, -60] }),
  sprite('ant', 'ant', { at: [0, 186] }),
  sprite('', 'scales', { at: [0, -40] }),
  node('boxs', {}, ...boxes.map(x => node('', { at: [x, -70], size: [104, 136] }))),
  // Whoever lays the point on the 0 or before it means the same, however high.
  node('collider1', { at: [-151, -112], anchor: [0.8, 0.3], size: [175, 150] }),
  node('collider2', { at: [145, -70], size: [70, 110] }),
  sprite('digital_4', 'digital_4', { at: [145, -70] }),
  sprite('digital_5', 'digital_5', { at: [228, -84] }),
  node('numbers', {}, ...trayed.map((x, index) => sprite('', `digital_${index + 1}`, { at: [x, -320] }))),
  sprite('okBtn', 'okBtn', { at: [195, -325] }, caption('确定', { color: '#fff' })),
);

export const texts: LevelTexts = {
  win: '只有0.15克，蚂蚁拿第一！',
  over: '蚂蚁瞧了瞧秤，嫌太重',
  tips: ['1千克和1克，差了哪个字母？', '从左到右摆0、1、5，把题目里的小圆点拖到0后面，拖走k，点“确定”'],
  share: '三张数字卡，谁能摆出最轻的重量？',
};
