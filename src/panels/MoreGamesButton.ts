/*
 * A tap ends in one event on the hub: sent at once if the player is there already, otherwise after
 * the hub has opened. A plan for the button puts the component and its tap handler together.
 */
import { click } from '../core/AudioManager.ts';
import { EventKey } from '../core/EventKey.ts';
import { methodsOf } from '../engine/button.ts';
import { Component } from '../engine/component.ts';
import { events } from '../engine/events.ts';
import type { Placing } from '../engine/plan.ts';
import { openScene, sceneName } from '../engine/scenes.ts';
import { sorry } from '../utils/Toast.ts';
import { pill } from './pieces.ts';

const HUB = 'StartScene';

/** Leads to the hub, which shows what else can be played. */
export class MoreGamesButton extends Component {
  onClickMoreGames() {
    click();
    // Serves as the callback of openScene too: with a fault it apologises and sends no event.
    const ask = (fault?: Error) => (fault ? sorry(fault) : events.emit(EventKey.MoreGames));
    if (sceneName() === HUB) ask();
    else openScene(HUB, ask);
  }
}

const its = methodsOf<MoreGamesButton>();

export const moreGames = (name: string, placing: Placing) =>
  pill(name, its.onClickMoreGames, '更多玩法', {
    tone: 'blue',
    size: [220, 100],
    scale: 0.48,
    // The caller's placing is spread after this, so a list of its own under the same key would
    // replace the component.
    with: () => [new MoreGamesButton()],
    ...placing,
  });
