import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '把信倒出来，信封别动',
  sprite('desk', 'desk', { at: [0, -60] }),
  inFrame(
    sprite('card', 'card', { at: [-140, -270] }),
    sprite('letter', 'letter', { at: [-140, 20] }),
    sprite('envelope', 'envelope', { at: [-140, 20] }),
  ),
);

export const texts: LevelTexts = {
  win: '按住信封，信自己滑出来啦！',
  over: '奶奶的信窝在里面睡懒觉',
  tips: ['桌面滑溜溜，怎样让信封不跟着跑？', '用手指按住信封，别松手，再把手机向右横过来'],
  share: '奶奶来信了，怎么倒出来？',
};
