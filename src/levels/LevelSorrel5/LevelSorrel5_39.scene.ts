import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '小屋里开派对，请一位进门！',
  sprite('moon', 'moon', { at: [0, -60] }),
  sprite('house', 'house', { at: [172, -155] }),
  sprite('shadow', 'shadow1', { at: [172, -40] }),
  sprite('heart', 'heart', { at: [62, 70], active: false }),
  sprite('boy1', 'boy1', { at: [-225, -165] }),
  node(
    'boyNode',
    { at: [-108, -205], size: [110, 290] },
    sprite('boy3_2', 'boy3_2'),
    sprite('boy3_1', 'boy3_1', { at: [0, 69] }),
    node('footNode', { at: [0, -75], size: [110, 140] }),
  ),
  sprite('boy2', 'boy2', { at: [6, -190] }),
);

export const texts: LevelTexts = {
  win: '腿一收，矮矮的门也进得去！',
  over: '机器人想弯腰，可惜没有腰',
  tips: ['三个机器人的腿，哪双不一样？', '把中间机器人的腿往上推到顶，再把它拖进小屋'],
  share: '月球上的派对，门却这么矮！',
};
