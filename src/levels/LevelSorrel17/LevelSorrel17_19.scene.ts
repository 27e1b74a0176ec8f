import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '喜欢这个游戏，就点亮小红心',
  sprite('film', 'film', { at: [0, -60] }),
  sprite('heart1', 'heart1', { at: [0, -120] }),
  sprite('heart2', 'heart2', { at: [0, -120], scale: 0 }),
);

export const texts: LevelTexts = {
  win: '双击点赞，谢谢老铁！',
  over: '熊猫耷拉着耳朵，等你表示表示',
  tips: ['刷短视频的时候，你是怎么点赞的？', '快速连点两下小红心，不多也不少'],
  share: '小红心怎么点都不亮？',
};
