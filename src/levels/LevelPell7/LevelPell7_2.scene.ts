import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '外婆来信了，快撕开看看！',
  sprite('table', 'table', { at: [0, -60] }),
  sprite('envelope', 'envelope1', { at: [0, -50] }),
);

export const texts: LevelTexts = {
  win: '外婆说：饺子包好啦，快来！',
  over: '信封抿着嘴，一个字也不说',
  tips: ['平时你撕信封，用几只手？', '两根手指按住信封，往两边撕开'],
  share: '外婆的信到了，里面写了什么好消息？',
};
