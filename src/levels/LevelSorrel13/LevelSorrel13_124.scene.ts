import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

/** So high the water stands, from the middle of each tube. */
const LEVELS = [28, -22, 54, -12, -52, 13];

export default levelScene(
  '让每支试管里的水一样多',
  sprite('', 'lab', { at: [0, -60] }),
  sprite('chemist', 'chemist', { at: [0, -10] }),
  sprite('', 'bench', { at: [0, -249] }),
  ...LEVELS.map((level, index) =>
    sprite(
      `water${index + 1}`,
      `water${index + 1}`,
      { at: [88 * (index - 2.5), -240], in: 'waterArr' },
      node(
        '',
        { at: [0, level], size: [46, 42], clips: true },
        sprite('', `surface${index + 1}`, { anchor: [0.5, 1], in: 'surfaces' }),
      ),
      sprite('', 'front'),
    ),
  ),
  sprite('', 'rack', { at: [0, -252] }),
  // When all is turned over, it lies on the ceiling.
  sprite('spill', 'spill', { at: [0, 295], anchor: [0.5, 1], opacity: 0 }),
);

export const texts: LevelTexts = {
  win: '一滴不剩，绝对一样多！',
  over: '六支试管，六个主意',
  tips: ['要是一滴都不剩，不就都一样了？', '把手机倒过来，水就全倒光了'],
  share: '有的满，有的浅，六支试管怎么摆平？',
};
