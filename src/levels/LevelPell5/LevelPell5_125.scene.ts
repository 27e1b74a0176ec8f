import { node, row } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

export default levelScene(
  [word('', '站稳了，把'), word('joLab', '脚'), word('', '搭到肩膀上')],
  sprite('', 'roof', { at: [0, -60] }),
  sprite(
    'role',
    'role_1',
    { at: [0, -115] },
    node('collider', { at: [0, 28] }, ...row(2, 172, x => node('', { at: [x, 0], size: [110, 120] }))),
    node('leftJo', { at: [-52, -225], size: [104, 110] }),
    node('rightJo', { at: [52, -225], size: [104, 110] }),
  ),
);

export const texts: LevelTexts = {
  win: '“脚”稳稳地搭在肩上啦！',
  over: '肩膀等得发酸：怎么还没来？',
  tips: ['除了他的两只脚，哪儿还有“脚”？', '把题目里的“脚”拖到他的肩膀上'],
  share: '这个动作，练过杂技的也做不来！',
};
