import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '快上台了，帮她换上戏服！',
  node(
    'mainLayer',
    {},
    sprite('backstage', 'backstage', { at: [0, -60] }),
    sprite('body', 'body', { at: [-60, -190] }),
    sprite('head', 'head1', { at: [-60, -94] }),
    sprite('dress', 'dress', { at: [-453, 78] }),
    sprite('woolen', 'woolen', { at: [95, 150] }),
    sprite('sign', 'sign', { at: [212, -190], active: false }),
    sprite('clothe', 'clothe', { at: [220, 140] }),
    sprite('iron', 'iron', { at: [105, -345] }),
    sprite('machine', 'machine', { at: [460, -220] }),
  ),
);

export const texts: LevelTexts = {
  win: '戏服挂在最左边，公主登台啦！',
  over: '开场铃响了，她还没换好呢',
  tips: ['后台只有这么大吗？往两边看看', '把画面往右拖，再把左边挂着的长裙拖给她'],
  share: '马上要演公主了，戏服在哪儿？',
};
