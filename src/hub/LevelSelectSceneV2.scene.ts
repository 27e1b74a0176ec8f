/*
 * Adds two things to the shared selection plan: a button for more games, and the farewell pill,
 * inactive until showFarewell finds a line for it.
 */
import { methodsOf } from '../engine/button.ts';
import { moreGames } from '../panels/MoreGamesButton.ts';
import { pill } from '../panels/pieces.ts';
import type { LevelSelectSceneV2 } from './LevelSelectSceneV2.ts';
import { selectPlan } from './selectPlan.ts';

const its = methodsOf<LevelSelectSceneV2>();

export default selectPlan(
  moreGames('moreGames', { at: [262, 500] }),
  pill('farewell', its.onClickFarewell, '', {
    tone: 'green',
    at: [0, -436],
    size: [880, 100],
    scale: 0.57,
    active: false,
  }),
);
