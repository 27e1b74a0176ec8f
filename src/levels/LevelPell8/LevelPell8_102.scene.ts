import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const FOOT = -215;

export default levelScene(
  '拔河比赛，帮小老鼠赢！',
  sprite('', 'stadium', { at: [0, -60] }),
  sprite('line_left', 'line', { at: [-52, FOOT - 15] }),
  sprite('line_right', 'line', { at: [228, FOOT - 15] }),
  sprite(
    'role',
    'role',
    { at: [100, FOOT], anchor: [0.5, 0] },
    sprite('cloth', 'cloth', { at: [50, 68], leastGrip: 90 }, node('tip', { at: [0, -60], size: [70, 30] })),
  ),
  sprite('button', 'button', { at: [0, -350] }),
);

export const texts: LevelTexts = {
  win: '裁判只看红布条，赢啦！',
  over: '大象打着哈欠，照样占上风',
  tips: ['裁判看的，是谁力气大吗？', '别拉绳子，直接把红布条拖过右边的白线'],
  share: '小老鼠和大象拔河，怎么才能赢？',
};
