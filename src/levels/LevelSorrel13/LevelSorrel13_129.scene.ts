import { node } from '../../engine/plan.ts';
import { AREA } from '../../engine/scenes.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '变出一个长方形',
  sprite('', 'tray', { at: [0, -60] }),
  // What is pushed over the edge is out of sight, also on a broad screen.
  node(
    'screen',
    { size: [AREA.width, AREA.height], clips: true },
    sprite('drop', 'drop', { at: [-160, 140] }),
    sprite('heart', 'heart', { at: [160, 140] }),
    sprite('rhombus', 'rhombus', { at: [150, -280] }),
    // In front of the others, or they could cover its slanting side.
    sprite('trapezoid', 'trapezoid', { at: [-20, -80] }),
  ),
);

export const texts: LevelTexts = {
  win: '藏起一个斜角，方方正正！',
  over: '饼干们使劲挺腰，想显得方一点',
  tips: ['梯形只是多了条斜边，藏起来呢？', '把梯形拖到屏幕最左边，让斜边滑出去'],
  share: '这几块饼干怎么变出长方形？',
};
