import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '狗狗梦见了什么？演给它看',
  sprite('garden', 'garden', { at: [0, -60] }),
  sprite('dream', 'dream', { at: [0, 160] }),
  sprite(
    'girl_1',
    'girl_1',
    { at: [-130, -180] },
    node('girlBox_1', { at: [0, -35], size: [180, 280] }),
    node('girlBox_2', { at: [0, -35], size: [220, 280], active: false }),
    node('girlBox_3', { at: [75, -15], size: [90, 110], active: false }),
  ),
  sprite('dog_2', 'dog_2', { at: [165, -262] }),
  node('dogBox', { at: [165, -262], size: [220, 186] }),
  sprite('leg', 'leg', { at: [-151, -205], anchor: [0.12, 0.5], active: false }),
  sprite('urine', 'sparks', { at: [-95, -80], active: false }),
  sprite('rope', 'rope', { at: [0, -270], active: false }),
);

export const texts: LevelTexts = {
  win: '一、二、三，拉！梦想成真啦',
  over: '导演喊停：梦里不是这么演的',
  tips: ['梦里的他俩摆着什么姿势？离得多近？', '点一下女孩，点一下狗狗，再把狗狗拖给女孩'],
  share: '狗狗做了个梦，你能演出来吗？',
};
