import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '亮得看不见星星，快关灯！',
  node(
    'mainLayer',
    {},
    sprite('hill', 'hill', { at: [-180, -60] }),
    sprite('stars', 'stars', { at: [-180, 66], opacity: 0 }),
    sprite('light2', 'light2', { at: [-180, -60] }),
    sprite('outlet', 'outlet', { at: [-470, -230] }),
    sprite('line', 'line1', { at: [-160, -255] }),
    node('outletNode', { at: [-470, -180], size: [170, 170] }),
    sprite('light1', 'light1', { at: [185, -105] }),
    sprite('ghost', 'ghost', { at: [-225, -60], opacity: 0 }),
    sprite('girl', 'girl', { at: [-60, -205] }, node('faceNode', { at: [50, 50], size: [120, 120] })),
  ),
);

export const texts: LevelTexts = {
  win: '插头一拔，满天都是星星！',
  over: '星星们捂着眼，不肯上班',
  tips: ['灯的电线通到哪儿去了？', '把画面往右拖，找到插座，点一下插头'],
  share: '这盏灯没有开关，怎么关掉？',
};
