import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '化装舞会，请一位客人进门！',
  sprite('party', 'party', { at: [0, -60] }),
  sprite('house', 'house', { at: [0, 20] }),
  sprite('boy1', 'boy1', { at: [-196, -240] }),
  node(
    'boyNode',
    { at: [190, -258], size: [170, 290] },
    sprite('boy3_2', 'boy3_2'),
    sprite('boy3_1', 'boy3_1'),
    node('footNode', { at: [0, -94], size: [150, 104] }),
  ),
  // He waits in front of the door.
  sprite('boy2', 'boy2', { at: [0, -255] }),
);

export const texts: LevelTexts = {
  win: '乌龟嘛，缩缩脚就进去了！',
  over: '舞会的点心快吃光了',
  tips: ['看看他们都扮成了谁，谁会变矮？', '把乌龟的脚往上拖进壳里，再把他拖到门口'],
  share: '门这么矮，谁进得去？',
};
