import { arrive } from '../arrivals.ts';
import { later } from '../later.ts';
import { isFetching, sceneName, stage } from '../scenes.ts';
import { Sprite } from '../sprite.ts';
import { store } from '../store.ts';
import { textures } from '../textures.ts';
import { unpackTheRest } from './pictures.ts';

/** Milliseconds after which the player is shown what has come so far. */
const PATIENCE = 2000;
/** Milliseconds in which what else stands on the first scene is to come, so that it is painted at once as well. */
const MOMENT = 1000;
/** Seconds from one look to the next whether the first scene has all that it goes on to ask for. */
const LOOK = 0.15;

/** Where the store keeps the pictures that the last start has shown. */
const LAST_START = 'picturesOfLastStart';

const shownPictures = () =>
  stage()
    .getAllBelow(Sprite)
    .flatMap(({ node, picture }) => (node.alive && picture ? picture : []));

/**
 * How the game comes to be seen: the first scene is painted as a whole, for to paint it anew with each of its first
 * pictures would keep them from coming. Until it has all that it asks for then, everything else waits: requests would
 * take turns with its pictures, and to find a loudspeaker holds up the page.
 */
export class Opening {
  isOver = false;
  private isSeen = false;
  /** From then on it is painted whatever is missing. */
  private deadline = PATIENCE;

  /** Only who begins at home, and is still there in the end, tells what the next start needs. */
  constructor(
    private readonly home: string,
    private readonly paintNow: () => void,
    private readonly rest: (() => void)[],
  ) {}

  paint = () => {
    const isThere = stage().children.length > 0;
    const isWhole = isThere && !textures.isBusy;
    // Only at home nothing is missing without what is unpacked after the first painting.
    if (isThere && !isWhole && !this.isAtHome) unpackTheRest();
    if (!isWhole && performance.now() < this.deadline) return;
    this.paintNow();
    if (this.isSeen || !isThere) return;
    this.isSeen = true;
    this.deadline = performance.now() + MOMENT;
    // Who lives there is hardly ever somebody new: their pictures come while their scripts are still on the way.
    const lastStart = (this.isAtHome && store.getItem(LAST_START)?.match(/\S+/g)) || [];
    for (const address of [...unpackTheRest(), ...lastStart]) textures.ask(address);
    later(LOOK, () => this.finish(performance.now() + PATIENCE));
  };

  /** What was on the screen is gone: whoever has seen it sees it again at once, whatever else is on its way. */
  renew = () => {
    if (this.isSeen) this.paintNow();
    else this.paint();
  };

  /** Whoever touches the first scene is answered, whatever else is still to come. */
  touch = () => {
    if (this.isSeen) this.deadline = 0;
  };

  private get isAtHome() {
    return sceneName() === this.home;
  }

  private finish(latest: number) {
    if (isFetching() && performance.now() < latest) return later(LOOK, () => this.finish(latest));
    if (this.isAtHome) store.setItem(LAST_START, [...new Set(shownPictures())].join(' '));
    for (const next of [...this.rest, () => (this.isOver = true)]) arrive(next);
  }
}
