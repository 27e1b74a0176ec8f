import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '谁飞得最高？',
  sprite('sky', 'sky', { at: [0, -60] }),
  node('moon', { at: [200, 206], size: [120, 130] }),
  sprite('cloud', 'cloud', { at: [-180, 198] }),
  sprite('airplane', 'airplane', { at: [50, 155] }),
  sprite('eagle', 'eagle', { at: [-110, 40] }),
  sprite('hotairballoon', 'hotairballoon', { at: [190, -20] }),
  sprite('pig', 'pig', { at: [-140, -285] }),
  sprite('baby', 'baby', { at: [140, -300] }),
);

export const texts: LevelTexts = {
  win: '人类早就飞上月球啦！',
  over: '过奖过奖，我就飞着玩玩',
  tips: ['天空外面，还有更高的地方吗？', '人类去过月球，点一下宝宝'],
  share: '老鹰、飞机、热气球，都不是第一！',
};
