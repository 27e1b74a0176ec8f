import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '他天天去蹦迪，快拦住他！',
  sprite('', 'night', { at: [0, -60] }),
  sprite(
    'role',
    'role',
    { at: [0, -56] },
    sprite('text', 'text', { at: [0, -42] }),
    node('moneyCheckNode', { at: [0, -42], size: [182, 182] }),
  ),
  sprite('axe', 'axe', { at: [-214, -344] }),
  sprite('paint', 'paint', { at: [-72, -344] }),
  sprite('scissors', 'scissors', { at: [72, -344] }),
  sprite('stone', 'stone', { at: [214, -344] }),
);

export const texts: LevelTexts = {
  win: '没“钱”了，回家睡觉去！',
  over: '拦不住呀，他又扭起来了',
  tips: ['蹦迪要花什么？他身上就印着呢', '用手指来回擦他衣服上的“钱”，擦到没有为止'],
  share: '怎样才能让他不去蹦迪？',
};
