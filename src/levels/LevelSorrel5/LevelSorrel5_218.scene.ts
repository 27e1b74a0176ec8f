import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '别弄坏信封，怎么拿出照片？',
  sprite('table', 'table', { at: [0, -60] }),
  sprite('photo', 'photo', { at: [-130, 90] }),
  sprite('envelope', 'envelope', { at: [-130, 90] }),
  sprite('fire', 'fire', { at: [-190, -270] }),
  sprite('hammer', 'hammer', { at: [0, -270] }),
  sprite('water', 'water', { at: [190, -270] }),
);

export const texts: LevelTexts = {
  win: '照片自己滑出来啦，茄子！',
  over: '信封含着照片，舍不得吐',
  tips: ['信封口朝哪边？桌子斜过来会怎样？', '按住信封别松手，把手机向右横过来'],
  share: '照片躲在信封里，怎么请它出来？',
};
