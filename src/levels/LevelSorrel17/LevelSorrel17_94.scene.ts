import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '车没油了，想办法让它到终点',
  sprite('page', 'page', { at: [0, -60] }),
  sprite('line', 'line', { at: [0, -150] }),
  sprite('flag', 'flag', { at: [205, -48] }),
  sprite('car', 'car', { at: [-165, -70] }),
);

export const texts: LevelTexts = {
  win: '到终点啦，一滴油都没用！',
  over: '油门踩到底，风景一动不动',
  tips: ['要是这条路是下坡呢？', '把手机向右横过来，车就滑过去了'],
  share: '没油的车，怎么开到终点？',
};
