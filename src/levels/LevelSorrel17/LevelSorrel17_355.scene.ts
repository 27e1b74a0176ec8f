import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '小羊溜出来了，把它圈回去',
  sprite('alp', 'alp', { at: [0, -60] }),
  sprite('shepherd', 'shepherd', { at: [10, -44] }),
  sprite('fence2', 'fence2', { at: [-138, -205] }),
  sprite('sheep', 'sheep', { at: [136, -240] }),
  sprite('fence1', 'fence1', { at: [-138, -320] }),
);

export const texts: LevelTexts = {
  win: '羊不过来，圈就过去！',
  over: '小羊嚼着草，把羊圈当风景',
  tips: ['羊不肯进圈，那圈肯不肯过来？', '把栅栏拖过去，把小羊围起来'],
  share: '小羊死活不肯回圈，谁有办法？',
};
