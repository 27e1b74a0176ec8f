import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { typedAnswer } from '../../level/pads/TypedAnswer.ts';

export default levelScene(
  '念念箱子上的贴纸，猜个成语',
  sprite('', 'hall', { at: [0, -60] }),
  sprite('stickers', 'stickers', { at: [0, 5] }),
  typedAnswer('editText', { at: [0, -345], maxLength: 8, keeps: true }),
);

export const texts: LevelTexts = {
  win: '龙、蜂、橙、象：龙凤呈祥！',
  over: '贴纸们竖起耳朵：念的是啥？',
  tips: ['四张贴纸各是什么？只取一个字，大声念', '龙、蜂、橙、象念出来是“龙凤呈祥”，输入它'],
  share: '一条龙一只蜜蜂，拼成了哪个成语？',
};
