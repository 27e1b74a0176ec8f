import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '来，做一个三明治！',
  sprite('kitchen', 'kitchen', { at: [0, -60] }),
  sprite('bowl', 'bowl', { at: [-195, 5] }),
  sprite('cooker', 'cooker', { at: [25, -5] }),
  sprite('cheese', 'cheese', { at: [205, 5] }),
  sprite('sandwich', 'sandwich', { at: [-80, -262] }),
  sprite('germ', 'germ', { at: [-88, -250], scale: 0.86 }),
);

export const texts: LevelTexts = {
  win: '赶走细菌，三明治就有啦！',
  over: '面包都没见着，拿什么夹？',
  tips: ['细菌赖在盘子上不走，身下压着什么？', '把细菌拖走，再点一下三明治'],
  share: '三明治明明做好了，怎么不见了？',
};
