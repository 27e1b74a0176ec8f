import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '怎么让大家看出她俩不一样？',
  sprite('shop', 'shop', { at: [0, -60] }),
  sprite('girl2', 'girl2', { at: [140, -170] }),
  sprite('girl2_broken', 'girl2_broken', { at: [140, -170], active: false }),
  sprite('girl1', 'girl1', { at: [-140, -170] }),
  sprite('girl1_kiss', 'girl1_kiss', { at: [-20, -170], active: false }),
);

export const texts: LevelTexts = {
  win: '哗啦！她是积木搭的',
  over: '镜子来了，也分不出谁是谁',
  tips: ['牌子上写着，不能做什么？', '摇几下手机，看看谁会散开'],
  share: '这对双胞胎，藏着一个小秘密',
};
