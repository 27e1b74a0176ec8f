import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { numberPad } from '../../level/pads/NumberPad.ts';

export default levelScene(
  '我一共有多少钱？',
  sprite('', 'room', { at: [0, -60] }),
  sprite('pig', 'pig', { at: [0, 92] }),
  sprite('coin', 'coin', { at: [0, -140] }),
  numberPad('textNum', { at: [0, -305] }),
);

export const texts: LevelTexts = {
  win: '小猪肚子里，还藏着7元！',
  over: '硬币转个圈，躺下装睡',
  tips: ['桌上这几枚就是全部吗？小猪肚子里呢？', '快速连点三下小猪，输入10，再点“确定”'],
  share: '小猪笑眯眯的，它到底替我存了多少？',
};
