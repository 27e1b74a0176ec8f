import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '谁倒立坚持得最久？',
  sprite('bg', 'bg', { at: [0, -60] }),
  sprite('text', 'text', { at: [0, 72], rotation: 180 }),
  sprite('role_1', 'role_1', { at: [-190, -205] }),
  sprite('role_2', 'role_2', { at: [0, -285] }),
  sprite('role_3', 'role_3', { at: [192, -205] }),
);

export const texts: LevelTexts = {
  win: '福字倒了一整年，福到啦！',
  over: '胳膊抖得像两根面条',
  tips: ['谁从过年那天起就一直倒着？', '点门上倒着的“福”字'],
  share: '大家都在倒立，谁最能坚持？',
};
