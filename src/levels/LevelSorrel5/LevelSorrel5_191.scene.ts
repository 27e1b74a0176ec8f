import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { cutAt, type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { FRAME } from '../../panels/room.ts';

export default levelScene(
  '谁才是美人鱼？请她出来！',
  sprite('sea', 'sea', { at: [0, -60] }),
  sprite('girl', 'girl', { at: [130, -60] }, node('headCheckNode', { at: [0, 170], size: [130, 130] })),
  // Pulled up, it rolls itself up on its rod.
  cutAt({ ...FRAME, height: 250 - FRAME.y }, sprite('curtain', 'curtain', { at: [130, 75] })),
  sprite('', 'rod', { at: [130, 243] }),
  sprite('fish1', 'fish1', { at: [-165, 110] }),
  sprite('fish2', 'fish2', { at: [-150, -240] }),
);

export const texts: LevelTexts = {
  win: '露出脸来，果然是美人鱼！',
  over: '咕噜咕噜，水里说的话听不清',
  tips: ['帘子下面露出了谁的尾巴？', '两根手指一起按住帘子往上拖，再点帘子后面的她'],
  share: '两条鱼都打扮成美人鱼，你信吗？',
};
