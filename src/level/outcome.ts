import { fetchPictures } from '../engine/textures.ts';
import marks from './marks.svg';
import { fetchPanels } from './panels/addPanel.ts';

/** Has at hand what follows the player's moves before they are made, whatever becomes of the network. */
export function fetchOutcome() {
  fetchPictures(marks);
  fetchPanels('levels/LevelPlayedResultLabel', 'levels/LevelPlayedResult');
}
