import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '他俩去爬山，前面真没危险吗？',
  sprite('mountain', 'mountain', { at: [0, -60] }),
  inFrame(
    sprite('box', 'box', { at: [-90, 112] }),
    sprite('text1', 'text1', { at: [-45, 187] }),
    sprite('text2', 'text2', { at: [-192, 187] }),
    node('textCheckNode', { at: [-192, 187], size: [120, 130] }),
    sprite('girl', 'girl1', { at: [-60, -30] }),
    sprite('boy', 'boy1', { at: [-200, -67] }),
    sprite('bubble', 'bubble', { at: [130, 40], active: false }),
  ),
);

export const texts: LevelTexts = {
  win: '前面有危险！她掉头就走',
  over: '他说没事，她的腿不信',
  tips: ['牌子上哪个字和别的字不一样？', '用手指在牌子的“没”字上来回擦，直到擦掉'],
  share: '路牌说没危险，你信吗？',
};
