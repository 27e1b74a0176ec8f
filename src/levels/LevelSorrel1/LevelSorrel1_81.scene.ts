import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

export default levelScene(
  [word('', '按暂停，让指针正好指着'), word('titleLabel', '7')],
  sprite('', 'gym', { at: [0, -60] }),
  sprite('clock', 'clock', { at: [0, 11] }),
  sprite('secondhand', 'secondhand', { at: [0, 0], anchor: [0.5, 50 / 290], rotation: 100 }),
  sprite('bt', 'bt', { at: [0, -340] }),
);

export const texts: LevelTexts = {
  win: '原来说的是题目里的7！',
  over: '指针转晕了：该指着谁来着？',
  tips: ['7只有一个吗？抬头找找', '等指针指向题目里的“7”，马上点暂停'],
  share: '指针指到7就按暂停，你能按准吗？',
};
