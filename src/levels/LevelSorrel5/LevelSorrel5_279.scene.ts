import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const girl = (number: number, x: number) =>
  sprite(
    `girl${number}`,
    'girl1',
    { at: [x, -165], in: 'girlArr' },
    node('checkNode', { at: [0, -25], size: [70, 260] }),
  );

export default levelScene(
  '谁的年纪最小？',
  sprite('palace', 'palace', { at: [0, -60] }),
  sprite('smallGirl', 'smallGirl', { at: [192, -283] }),
  girl(1, -192),
  girl(2, 0),
  girl(3, 192),
);

export const texts: LevelTexts = {
  win: '找到啦，小妹妹才三岁！',
  over: '生日蛋糕，她们只用买一个',
  tips: ['三姐妹一样大，那是谁在“嘻嘻”笑？', '把右边的姐姐拖给中间的姐姐，再点露出来的小妹妹'],
  share: '三胞胎里谁最小？咦，谁在偷笑？',
};
