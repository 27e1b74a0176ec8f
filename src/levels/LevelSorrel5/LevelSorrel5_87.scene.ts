import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '谁也别下来，让跷跷板变平！',
  sprite('playground', 'playground', { at: [0, -60] }),
  sprite('plank_1', 'plank_1', { at: [0, -275] }),
  sprite('plank_2', 'plank_2', { at: [0, -215], rotation: -12 }),
  node('collider', { at: [0, -202], anchor: [0.5, 0], size: [190, 130] }),
  node(
    'role',
    {},
    sprite('role_1', 'role_1', { at: [-183, -241], anchor: [0.5, 0] }),
    sprite('role_2', 'role_2', { at: [186, -163], anchor: [0.5, 0] }),
    sprite('role_3', 'role_3', { at: [-195, 190] }),
    sprite('role_4', 'role_4', { at: [10, 120] }),
    sprite('role_5', 'role_5', { at: [205, 195] }),
  ),
);

export const texts: LevelTexts = {
  win: '两头一样高，谁也压不住谁！',
  over: '这头嫌高，那头嫌低',
  tips: ['坐在哪儿，才压不动跷跷板？', '把熊猫和兔子都拖到跷跷板正中间'],
  share: '熊猫一坐上去，兔子就下不来了！',
};
