import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

export default levelScene(
  [word('title1', '怎么转，他才能'), word('title2', '不'), word('', '洗碗？')],
  sprite('kitchen', 'kitchen', { at: [0, -60] }),
  sprite('man', 'man1', { at: [-178, -130] }, node('manCheckNode', { at: [0, 90], size: [120, 120] })),
  sprite('dishes', 'dishes', { at: [-178, -307] }),
  sprite(
    'turntable',
    'turntable',
    { at: [95, -110] },
    node('seat', { at: [-40, 128] }),
    sprite('pointer', 'pointer', { anchor: [0.5, 0.23] }),
  ),
);

export const texts: LevelTexts = {
  win: '指针说了：不洗碗！',
  over: '转盘偏心眼，碗还是归他',
  tips: ['“洗碗”两个字前面，还能加个什么字？', '把题目里的“不”拖到转盘上，再点转盘'],
  share: '转盘每次都转到洗碗，怎么办？',
};
