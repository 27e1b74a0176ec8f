import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '谁在偷看她数数？揪他出来',
  sprite('room', 'room', { at: [0, -60] }),
  sprite('girl', 'girl', { at: [-170, -235] }),
  sprite('boy', 'boy', { at: [142, -195] }),
  sprite('curtain', 'curtain', { at: [215, -55] }),
  node('boyCollider', { at: [105, -185], size: [120, 310] }),
);

export const texts: LevelTexts = {
  win: '原来是哥哥，抓到你啦！',
  over: '她刚数到八，旁边有人接了句九',
  tips: ['窗帘边上露出了谁的半张脸？', '把躲在窗帘后面的人往左拉出来'],
  share: '捉迷藏不许偷看，是谁在犯规？',
};
