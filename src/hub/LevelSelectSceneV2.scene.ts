import { moreGames } from '../panels/MoreGamesButton.ts';
import { pill } from '../panels/pieces.ts';
import { selectPlan } from './selectPlan.ts';

export default selectPlan(
  moreGames('moreGames', { at: [262, 500] }),
  pill('farewell', 'onClickFarewell', '', {
    tone: 'green',
    at: [0, -436],
    size: [880, 100],
    scale: 0.57,
    active: false,
  }),
);
