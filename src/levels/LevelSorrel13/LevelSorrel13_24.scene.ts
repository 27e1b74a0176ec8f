import { label } from '../../engine/label.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '不好，快解除危险！',
  sprite('attic', 'attic', { at: [0, -60] }),
  sprite('boy', 'boy', { at: [196, -114] }),
  sprite(
    'bomb',
    'bomb',
    { at: [-70, -66] },
    label('timeLabel', '00:10', { at: [0, -52], fontSize: 50, bold: true, color: '#ff5a4a' }),
  ),
  sprite('axe', 'axe', { at: [-150, -330] }),
  sprite('scissor', 'scissor', { at: [80, -330] }),
);

export const texts: LevelTexts = {
  win: '砰！原来是生日惊喜！',
  over: '他捂着嘴，生怕吵醒它',
  tips: ['倒计时为什么总是从头来？', '什么都别碰，等倒计时数到0'],
  share: '倒计时只剩十秒，你敢不敢不动？',
};
