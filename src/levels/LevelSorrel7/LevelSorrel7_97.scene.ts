import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '僵尸吹支曲子，才肯回去睡',
  sprite('field', 'field', { at: [0, -60] }),
  sprite('girl', 'girl', { at: [-185, -10] }, node('head', { at: [0, 20], size: [120, 120] })),
  // What sinks into the mound is gone.
  node(
    'ground',
    { at: [150, -215], size: [300, 400], anchor: [0.5, 0], clips: true },
    sprite('boy', 'boy', { at: [0, 155] }),
  ),
  sprite('soil', 'soil', { at: [150, -210] }),
  sprite('urine', 'dizzy', { at: [150, 150], active: false }),
  sprite('dj', 'dj', { at: [-190, -335] }),
  sprite('mind', 'mind', { at: [190, -345] }),
  sprite('bottle', 'bottle', { at: [-20, -285] }, sprite('water', 'water')),
);

export const texts: LevelTexts = {
  win: '呜呜呜，吹完这首就晚安！',
  over: '僵尸困得直晃，就是不躺下',
  tips: ['满满的瓶子吹不响，谁正口渴呢？', '把瓶子拖给戴草帽的人喝光，再把空瓶子拖给僵尸'],
  share: '僵尸半夜不睡觉，非要吹支曲子？',
};
