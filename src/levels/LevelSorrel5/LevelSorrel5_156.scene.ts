import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '大山挡住了美景，怎么拍照？',
  sprite('camera', 'camera', { at: [0, -60] }),
  node(
    'finder',
    { at: [0, 12], size: [560, 500], clips: true },
    sprite('view', 'view'),
    sprite('landscape', 'landscape', { at: [0, -20] }),
    sprite('man', 'man', { at: [-170, -130] }),
    sprite('oldMan', 'oldMan', { at: [185, -130] }),
  ),
  sprite('bt1', 'bt1', { at: [0, -330] }),
  sprite('bt2', 'bt2', { at: [190, -330] }),
  sprite('tipLayer', 'photo', { at: [0, -50], rotation: -6, opacity: 0 }),
);

export const texts: LevelTexts = {
  win: '咔嚓！愚公看了都点头',
  over: '大山霸着C位，不肯退场',
  tips: ['愚公移山的时候，是一个人吗？', '两根手指同时按住大山，往左拖'],
  share: '彩虹这么美，偏偏有座山挡着！',
};
