import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { numberPad } from '../../level/pads/NumberPad.ts';

export default levelScene(
  '特技飞行，问号那里该打几分？',
  sprite('icon', 'icon', { at: [0, -60] }),
  numberPad('pad', { at: [0, -305] }),
);

export const texts: LevelTexts = {
  win: '交叉四次，得四分！',
  over: '裁判翻开规则：不是这个分',
  tips: ['每幅图里，烟在哪儿碰头？', '有几个交叉点就是几分，两个圈交叉4次，输入4'],
  share: '这道飞行题，裁判都看花了眼',
};
