import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '把这顶帽子戴到你头上',
  sprite('', 'shop', { at: [0, -60] }),
  inFrame(sprite('keeper', 'keeper', { at: [-166, -90] })),
  sprite('counter', 'counter', { at: [0, -308] }),
  sprite('mirror', 'mirror', { at: [132, -49] }),
  sprite('hat', 'hat', { at: [0, -190] }),
);

export const texts: LevelTexts = {
  win: '手机往头上一扣，戴好了！',
  over: '帽子还没戴上，凉飕飕的',
  tips: ['头进不去，帽子出不来，还能怎么戴？', '把手机屏幕朝下，扣在自己头顶上'],
  share: '这顶帽子真好看，可惜在手机里！',
};
