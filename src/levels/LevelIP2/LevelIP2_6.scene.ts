import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '一只猪好无聊，给它找个伴吧',
  sprite('playground', 'playground', { at: [0, -60] }),
  sprite('pig2', 'pig2', { at: [20, -226] }),
  sprite('pig1', 'pig1', { at: [0, -215] }),
);

export const texts: LevelTexts = {
  win: '小伙伴一直在它身后呢！',
  over: '大猪晃了晃，又稳稳坐好了',
  tips: ['它背后露出来的，是谁的耳朵？', '两根手指一起把大猪的雪橇拖开'],
  share: '它说没人陪他玩，真的吗？',
};
