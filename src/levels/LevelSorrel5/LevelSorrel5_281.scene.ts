import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '照片怕光，快把灯灭掉！',
  sprite('cellar', 'cellar', { at: [0, -60] }),
  node('photos', { at: [204, -5], size: [170, 110] }),
  node('brokenSwitch', { at: [190, -125], size: [130, 120] }),
  sprite('sprinklers', 'sprinklers', { at: [205, 259] }),
  sprite('curtain', 'curtain1', { at: [-178, 15] }),
  sprite('girl', 'girl', { at: [-90, -235] }),
  sprite('light', 'light', { at: [60, 60] }),
  sprite('bulb', 'bulb1', { at: [60, 170] }, sprite('cracks', 'cracks', { opacity: 0 })),
  node('bulbCheckNode', { at: [60, 150], size: [170, 220] }),
  sprite('remote', 'remote', { at: [205, -330] }),
);

export const texts: LevelTexts = {
  win: '照片洗好啦！真灯泡可不能敲',
  over: '照片们捂着脸：别照啦！',
  tips: ['开关坏了，遥控器没电，灯泡上那条缝呢？', '快速连点五下灯泡，把它敲灭'],
  share: '开关坏了，这盏灯怎么灭？',
};
