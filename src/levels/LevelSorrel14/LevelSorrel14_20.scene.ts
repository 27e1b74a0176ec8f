import { node, type Plan } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

/** It hangs straight down however the beam leans; its guests sit at the foot of it. */
const pan = (name: string, x: number, ...guests: Plan[]) =>
  sprite(
    '',
    'pan',
    { at: [x, 0], anchor: [0.5, 1], rotation: 7, in: 'pans' },
    node(name, { at: [0, -201], size: [190, 200], anchor: [0.5, 0] }, ...guests),
  );

// So that they find room where they all sit at the same place, two mice keep to the sides and one climbs on top.
export default levelScene(
  '让天平平衡！',
  sprite('', 'attic', { at: [0, -60] }),
  sprite('stick', 'stick', { at: [0, -110] }),
  sprite(
    'balance',
    'balance',
    { at: [0, 150], rotation: -7 },
    pan('node1', -186, sprite('cat', 'cat', { anchor: [0.5, 0] })),
    pan(
      'node2',
      186,
      sprite('mouse1', 'mouse', { anchor: [0.83, 0] }),
      sprite('mouse2', 'mouse', { anchor: [-0.14, 0], scale: 0.78 }),
      sprite('mouse3', 'mouse', { anchor: [-0.02, -1.07], scale: 0.6 }),
    ),
  ),
);

export const texts: LevelTexts = {
  win: '谁也不上来，天平就平啦！',
  over: '歪着歪着，天平都习惯了',
  tips: ['猫比三只老鼠还重，谁上去才会平？', '把猫和老鼠全都拖下来，天平就平了'],
  share: '一只猫和三只老鼠，怎么让天平平衡？',
};
