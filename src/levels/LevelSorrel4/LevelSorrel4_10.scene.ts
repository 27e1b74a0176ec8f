import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { caption, inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '没人陪她下棋，再来一个她吧！',
  sprite('room', 'room', { at: [0, -60] }),
  sprite(
    'role',
    'role',
    { at: [-155, -190] },
    node('roleNode', { size: [150, 250] }),
    sprite('copy', 'copy', { at: [0, 210], active: false }, caption('复制', { color: '#fffaf0', at: [0, 10] })),
  ),
  sprite('rolecopy', 'role', { at: [155, -190], scale: [-1, 1], active: false }),
  sprite('table', 'table', { at: [0, -270] }),
  inFrame(sprite('curtain', 'curtain', { at: [-222, -15] })),
);

export const texts: LevelTexts = {
  win: '复制成功，两个她杀得难解难分！',
  over: '自己跟自己下，输了算谁的？',
  tips: ['手机上的字怎么复制？她也一样', '先拖开帘子，按住她别松手，再点“复制”'],
  share: '一个人下棋好无聊，对手从哪儿来？',
};
