import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '地鼠溜得太快，打不着！',
  sprite('snow', 'snow', { at: [0, -60] }),
  sprite('house', 'house', { at: [140, 25], scale: 1.15 }),
  sprite('hole1_1', 'hole1', { at: [150, -220] }),
  sprite('hole2_1', 'hole1', { at: [-140, -335] }),
  sprite('snowman', 'snowman', { at: [-150, -92], scale: 1.1 }),
  sprite('mouse', 'mouse1', { at: [150, -265], anchor: [0.5, 0] }),
  sprite('hole1_2', 'hole2', { at: [150, -220] }),
  sprite('hole2_2', 'hole2', { at: [-140, -335] }),
);

export const texts: LevelTexts = {
  win: '堵住一个洞，地鼠举白旗啦！',
  over: '地鼠冲你挥挥手：后会有期',
  tips: ['地鼠从这个洞进，从哪儿出？', '把雪人拖到一个洞口上堵住'],
  share: '打地鼠打不着？换个脑筋',
};
