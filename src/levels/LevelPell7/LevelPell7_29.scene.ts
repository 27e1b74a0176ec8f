import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { keypad } from '../../level/pads/Keypad.ts';

export default levelScene(
  '印章随便盖，最大的三位数是？',
  sprite('', 'post', { at: [0, -60] }),
  sprite('clerk', 'clerk', { at: [0, 60] }),
  sprite('counter', 'counter', { at: [0, -220] }),
  sprite('three', 'three', { at: [-180, -70] }),
  sprite('six', 'six', { at: [0, -70] }),
  sprite('nine', 'nine', { at: [180, -70] }),
  keypad('resultLab', {
    at: [0, -310],
    keys: '',
    last: '',
    columns: 3,
    longest: 3,
    empty: '＿ ＿ ＿',
    forgets: 0,
    marksLine: true,
  }),
);

export const texts: LevelTexts = {
  win: '999！一个印章盖三遍',
  over: '就这么大？印章都不服气',
  tips: ['每个印章，只能盖一次吗？', '点三下9，再点“确定”'],
  share: '3、6、9三个印章，最大能盖出几？',
};
