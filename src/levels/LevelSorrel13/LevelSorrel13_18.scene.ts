import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { typedAnswer } from '../../level/pads/TypedAnswer.ts';

export default levelScene(
  '听懂企鹅的话，输入六位密码',
  sprite('ice', 'ice', { at: [0, -60] }),
  sprite('fridge', 'fridge', { at: [116, -118] }),
  sprite('penguin', 'penguin', { at: [-160, -165] }),
  sprite('text1', 'text1', { at: [0, 232] }),
  sprite('text2', 'text2', { at: [-28, 108] }),
  typedAnswer('editBox', { at: [0, -354], maxLength: 6 }),
);

export const texts: LevelTexts = {
  win: '冰箱开啦，它请你吃鱼！',
  over: '企鹅叹了口气：鸟语真难教',
  tips: ['它说的话，要从哪一头念起？', '从后往前念：“密码是280917”，输入280917'],
  share: '这只企鹅说的话，你听得懂吗？',
};
