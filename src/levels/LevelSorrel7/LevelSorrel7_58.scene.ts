import { mask } from '../../engine/mask.ts';
import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { cutAt, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '狐狸锁在半空，快放它下来',
  sprite('gorge', 'gorge', { at: [0, -60] }),
  sprite('stone1', 'stone1', { at: [-20, -350] }),
  sprite('stone2', 'stone2', { at: [225, -345] }),
  sprite('boy', 'boy', { at: [-190, -265] }, sprite('bubble', 'bubble', { at: [45, 165] })),
  // The rope ends at its wheel, however high the basket hangs.
  cutAt(
    { x: -290, y: -409, width: 580, height: 644, radius: 35 },
    sprite(
      'girl1',
      'girl1',
      { at: [110, 80] },
      sprite('', 'rope', { at: [0, 130], anchor: [0.5, 0] }),
      mask(
        'mask',
        { size: [280, 300], shape: 'drawing' },
        sprite('girl2', 'girl2'),
        sprite('key', 'key', { at: [78, -78], leastGrip: 90 }),
      ),
    ),
  ),
  sprite('lock', 'lock', { at: [-205, 85] }),
  sprite('box', 'box', { at: [60, -235] }, node('point', { at: [0, 29], size: [116, 116] })),
);

export const texts: LevelTexts = {
  win: '钥匙就在狐狸自己包里，糊涂！',
  over: '狐狸把吊篮荡成了秋千',
  tips: ['钥匙会不会就在狐狸自己身上？', '把透视镜拖到狐狸的挎包上，再把照出来的钥匙拖到锁上'],
  share: '狐狸把自己锁住了，钥匙在哪儿？',
};
