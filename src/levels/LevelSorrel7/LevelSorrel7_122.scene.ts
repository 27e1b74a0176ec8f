import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { caption, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '怪兽唱个不停，让她清静清静',
  sprite('karaoke', 'karaoke', { at: [0, -60] }),
  sprite('figure', 'figure', { at: [-155, -80] }),
  sprite('girl', 'girl', { at: [165, -100] }, node('headCheckNode', { at: [0, 85], size: [130, 130] })),
  sprite('bubble', 'bubble', { at: [120, 145] }, caption('吵死啦！', { at: [0, 12], fontSize: 36 })),
  sprite('cloth', 'cloth', { at: [180, -345] }),
  sprite('headset', 'headset', { at: [-130, -310] }),
  sprite('clothes', 'clothes', { at: [-130, -335] }),
);

export const texts: LevelTexts = {
  win: '他尽管唱，她只管清静！',
  over: '怪兽清清嗓子：再来一首！',
  tips: ['什么东西戴在耳朵上，就听不见他唱歌？', '把地上的衣服堆拖开，再把耳机拖到她头上'],
  share: '隔壁的怪兽又开演唱会了！',
};
