import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { numberPad } from '../../level/pads/NumberPad.ts';

export default levelScene(
  '下雨天等公交，有几只乌龟？',
  sprite('line', 'line', { at: [0, 100] }),
  numberPad('pad', { at: [0, -270] }),
);

export const texts: LevelTexts = {
  win: '别人都是借龟壳躲雨的',
  over: '公交车还早，慢慢数不着急',
  tips: ['龟壳下面，都是谁的脚和尾巴？', '只有一双脚是绿色的，输入1'],
  share: '雨里排着一队龟壳，你慢慢数！',
};
