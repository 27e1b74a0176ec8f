import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '长颈鹿老盯着她，怎么办？',
  node(
    'mainLayer',
    {},
    sprite('room', 'room', { at: [-180, -60] }),
    sprite('windowSpr', 'windowSpr', { at: [0, 110] }),
    node('windowCheckNode', { at: [0, 102], size: [250, 250] }),
    sprite('curtain', 'curtain', { at: [-471, 102] }),
    sprite('ghost', 'ghost', { at: [-205, -195], opacity: 0 }),
    sprite('woman', 'woman', { at: [0, -180] }),
    sprite('dog', 'dog', { at: [-215, -300] }),
    sprite('cat', 'cat', { at: [228, -310] }),
  ),
);

export const texts: LevelTexts = {
  win: '拉上窗帘，安心吃面！',
  over: '长颈鹿看得津津有味',
  tips: ['窗户上面那根杆子通到哪儿？', '把画面往右拖，再把窗帘拖到窗户上'],
  share: '吃碗面也有观众，窗外那位脖子可真长！',
};
