import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '油漆工累了，怎么才肯坐下？',
  node(
    'mainlayer',
    {},
    sprite('subway', 'subway', { at: [180, -60] }),
    sprite('clothes_3', 'clothes_3', { at: [70, -205], opacity: 0 }),
    sprite('clothes_4', 'clothes_4', { at: [215, -205], opacity: 0 }),
    sprite('sit_1', 'sit_1', { at: [70, -180], active: false }),
    sprite('sit_2', 'sit_2', { at: [215, -180], active: false }),
    sprite('girl', 'girl', { at: [-215, -265] }),
    sprite('man_1', 'man_1', { at: [-90, -225] }),
    sprite('man_2', 'man_2', { at: [450, -225] }),
    sprite('clothes_1', 'clothes_1', { at: [60, 130] }),
    sprite('clothes_2', 'clothes_2', { at: [215, 130] }),
  ),
);

export const texts: LevelTexts = {
  win: '垫上毯子，坐得舒舒服服',
  over: '他捶捶腿：我还能再站三站',
  tips: ['他一身油漆，座位上能垫点什么？', '把行李架上的毯子拖到空座位上，再把油漆工拖上去'],
  share: '地铁上有空座，油漆工却站着',
};
