import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '有头大象是气球，戳破它！',
  sprite('forest', 'forest', { at: [0, -60] }),
  sprite('elephant1', 'elephant1', { at: [140, 135] }),
  sprite(
    'elephant2',
    'elephant1',
    { at: [-145, 40] },
    node('belly', { at: [25, -25], size: [150, 100] }),
    sprite('valve', 'valve', { at: [99, -52], scale: 0.75 }),
  ),
  sprite('elephant3', 'elephant1', { at: [135, -118] }),
  // On its way to the others it passes none that it could burst.
  sprite('stone', 'stone', { at: [160, -328] }),
);

export const texts: LevelTexts = {
  win: '噗——原来是你在漏气！',
  over: '真“象”还没大白',
  tips: ['手指戳不破气球，什么才够尖？', '左边那头是气球，把地上的尖石头拖过去戳它'],
  share: '三头大象里混着一只气球，是哪头？',
};
