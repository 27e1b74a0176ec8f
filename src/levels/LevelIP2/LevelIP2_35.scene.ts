import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '一脸面粉怎么见客人？帮帮它',
  sprite('hall', 'hall', { at: [0, -60] }),
  sprite(
    'monkey',
    'monkey',
    { at: [0, -165] },
    sprite('makeup', 'makeup'),
    node('monkeyFace', { at: [-38, 30], size: [260, 260] }),
  ),
);

export const texts: LevelTexts = {
  win: '擦干净脸，大厨开门迎客！',
  over: '阿嚏！厨房下了场小雪',
  tips: ['脸上沾了面粉，你会怎么做？', '用手指在小猴脸上来回擦，把面粉擦掉'],
  share: '小厨师揉完面，自己也成了白馒头',
};
