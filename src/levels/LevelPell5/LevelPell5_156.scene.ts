import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '乌鸦喝不到瓶底的水，怎么办？',
  sprite('', 'desert', { at: [0, -60] }),
  sprite('rain', 'rain', { at: [-70, 60], active: false }),
  sprite('crow', 'crow', { at: [130, -140] }),
  sprite(
    'water_1',
    'water_1',
    { at: [-70, -210] },
    sprite('water_2', 'water_2', { at: [0, -100] }),
    sprite('water_3', 'water_3', { at: [0, -16], active: false }),
  ),
  sprite('cloud_1', 'cloud', { at: [-172, 200] }),
  sprite('cloud_2', 'cloud', { at: [172, 200] }),
);

export const texts: LevelTexts = {
  win: '没有石子，雨水管够！',
  over: '乌鸦一开口，渴成了公鸭嗓',
  tips: ['附近没有石子，天上有什么？', '把一朵云拖到另一朵云上，雨水就会装满瓶子'],
  share: '这回没有石子，乌鸦怎么喝水？',
};
