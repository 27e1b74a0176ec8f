import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

export default levelScene(
  [word('', '气球要撞上刺猬了，快按'), word('targetTitle', '暂停'), word('', '！')],
  sprite('forest', 'forest', { at: [0, -60] }),
  node(
    'sky',
    { at: [0, -57], size: [640, 704], clips: true },
    sprite('obstacles', 'obstacles', { at: [0, 295] }),
    sprite('balloon', 'balloon', { at: [0, -600] }),
  ),
);

export const texts: LevelTexts = {
  win: '按下“暂停”，虚惊一场！',
  over: '刺猬大喊：你别过来呀！',
  tips: ['暂停键在哪儿？再读一遍题目', '气球飘上来的时候，点题目里的“暂停”'],
  share: '刺猬躺在吊床上，气球偏偏飘过来！',
};
