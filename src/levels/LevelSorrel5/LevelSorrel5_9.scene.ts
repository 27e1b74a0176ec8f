import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '哪位是我奶奶？她最爱草帽',
  node(
    'layer',
    {},
    sprite('platform', 'platform', { at: [-140, -60] }),
    sprite('girl1', 'girl1', { at: [-190, -190] }),
    sprite('girl2', 'girl2', { at: [5, -210] }),
    sprite('girl3', 'girl3', { at: [200, -190] }),
    sprite('girl4', 'girl4', { at: [-430, -190] }),
  ),
);

export const texts: LevelTexts = {
  win: '戴草帽的，准是我奶奶！',
  over: '奶奶又喊一声，嗓子都哑了',
  tips: ['是谁在喊“乖孙”？站台好像还没到头', '把画面往右拖，点左边戴草帽的奶奶'],
  share: '有人在站台上喊“乖孙”，她在哪儿？',
};
