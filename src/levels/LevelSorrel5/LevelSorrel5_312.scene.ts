import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '睡美人最怕痒，请她起床吧',
  sprite('castle', 'castle', { at: [0, -60] }),
  sprite('couple', 'couple', { at: [0, -55] }),
  sprite('face', 'face1', { at: [95, -305] }),
  node('footCheckNode', { at: [95, 75], size: [190, 110] }),
  sprite('blanket', 'blanket', { at: [0, 5] }),
);

export const texts: LevelTexts = {
  win: '脚底一挠，美梦就醒！',
  over: '睡美人说：再睡五分钟',
  tips: ['她睡反了，脚丫伸到哪儿去了？', '两根手指按住毯子往下拖，再在她的脚底来回擦'],
  share: '睡美人不等王子，她在等什么？',
};
