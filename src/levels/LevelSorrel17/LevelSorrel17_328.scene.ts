import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '嘘，爸爸累坏了，你来哄宝宝睡',
  sprite('nursery', 'nursery', { at: [0, -60] }),
  sprite('car', 'car', { at: [125, -275] }),
  sprite('feed2', 'feed2', { at: [95, -85], active: false }),
  sprite('baby', 'baby', { at: [-170, -318] }),
  sprite('feed1', 'feed1', { at: [100, -50] }),
);

export const texts: LevelTexts = {
  win: '吃饱了，父子俩一起打呼噜',
  over: '爸爸先把自己哄睡着了',
  tips: ['饿着肚子，谁睡得着？', '先把奶瓶拖给宝宝，再把宝宝拖进婴儿车'],
  share: '宝宝哇哇哭，爸爸呼呼睡！',
};
