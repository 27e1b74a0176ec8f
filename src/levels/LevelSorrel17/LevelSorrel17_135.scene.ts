import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '蚂蚁被松脂粘住，大象来了！',
  sprite('wood', 'wood', { at: [0, -60] }),
  sprite('bear', 'bear', { at: [97, 42] }),
  sprite('tree', 'tree', { at: [-226, 20] }),
  sprite('resin2', 'resin2', { at: [-216, 76] }),
  sprite('ant', 'ant', { at: [-120, -240] }),
  sprite('resin1', 'resin1', { at: [-120, -334] }),
  sprite('stone', 'stone', { at: [78, -344] }),
  sprite('baseball', 'baseball', { at: [222, -336] }),
);

export const texts: LevelTexts = {
  win: '这下好了，谁也走不了！',
  over: '咚、咚、咚……大象越来越近了',
  tips: ['松脂粘得住蚂蚁，粘得住大象吗？', '把树上的松脂拖到大象脚上'],
  share: '蚂蚁对大象，谁会赢？',
};
