import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { numberPad } from '../../level/pads/NumberPad.ts';

const face = (x: number, y: number) => sprite('face', 'face1', { at: [x, y] });

export default levelScene(
  '从头到尾，你看见几张脸？',
  sprite('', 'screen', { at: [0, -60] }),
  sprite('startBT', 'startBT', { at: [0, 40] }),
  node('layer1', { active: false }, face(-178, 176), face(0, 176), face(178, 176)),
  node('layer2', { active: false }, face(-178, -24), face(178, -24)),
  sprite('you', 'you', { at: [0, -24], active: false }),
  sprite('layer3', 'dark', { at: [0, -60], active: false }),
  numberPad('btLayer', { at: [0, -268], active: false }),
);

export const texts: LevelTexts = {
  win: '最后黑屏里的那张，是你！',
  over: '几张脸凑在一起，都说不对',
  tips: ['屏幕一黑，里面照出了谁？', '3张，2张，再加上黑屏里的你，输入6'],
  share: '眨一下眼，就会数漏一张脸！',
};
