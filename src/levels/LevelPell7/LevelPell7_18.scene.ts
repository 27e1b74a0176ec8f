import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { numberPad } from '../../level/pads/NumberPad.ts';

export default levelScene(
  '一家人去游湖，最少订几个座？',
  sprite('', 'lake', { at: [0, -60] }),
  sprite('women', 'women', { at: [0, 50] }),
  numberPad('textNum', { at: [0, -300] }),
);

export const texts: LevelTexts = {
  win: '七个女儿，正好坐满！',
  over: '船桨备好了，人数没对上',
  tips: ['同一个人，能不能又当妈妈又当女儿？', '妈妈和孩子全都是女儿，输入7'],
  share: '3个妈妈、4个孩子、7个女儿，一共几个人？',
};
