import { GameConfig } from '../core/GameConfig.ts';
import { fadeIn, fadeOut, remove, sequence } from '../engine/actions.ts';
import { nodeAt } from '../engine/scenes.ts';
import { onTheWayDown } from '../engine/touches.ts';
import { ResRequirer } from '../level/ResRequirer.ts';
import { setNoticedVersion } from './notice.ts';

/** Seconds in which it can be read at leisure. */
const READING = 8;

/** Who has come to this level of chapter 1 knows all that is said here. */
const LEARNT = 10;

/** What somebody on the hub says to whoever is new to this version. It makes room for whatever the player does. */
export class StartNotice extends ResRequirer {
  onLoad() {
    this.node.opacity = 0;
  }

  onReady() {
    // Whoever frees the hero is congratulated in the same place: then this waits for the next visit.
    const stone = nodeAt('StartAnimation');
    if (stone && !stone.find('hand')) return this.node.destroy();
    setNoticedVersion();
    if (GameConfig.Instance.getLastLevel() > LEARNT) return this.node.destroy();
    this.node.run(fadeIn(0.2));
    this.after(READING, this.leave);
    this.node.parent!.once(onTheWayDown('touchstart'), this.leave);
  }

  private leave = this.whileHere(() => this.node.run(sequence(fadeOut(0.3), remove())));
}
