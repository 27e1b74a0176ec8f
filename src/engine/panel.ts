import { type Action, fadeIn, fadeOut, moveTo, overshoot, remove, scaleTo, sequence, wait } from './actions.ts';
import { Button, type Handler } from './button.ts';
import { Component } from './component.ts';
import { Drawing } from './drawing.ts';
import { goesOnTapping, SEEING } from './impatience.ts';
import type { Node } from './node.ts';
import { made, node, type Placing, type Plan } from './plan.ts';
import { AREA } from './scenes.ts';
import { onTheWayDown, type Touch, type TouchEvent, touchKinds } from './touches.ts';

/** Keeps every touch of its node and of all below it from the nodes that it stands on. */
export class TouchKeeper extends Component {
  onLoad() {
    for (const kind of touchKinds) this.node.on(kind, (event: TouchEvent) => event.stop());
  }
}

const COMING = 'coming';
const LEAVING = 'leaving';

export const isLeaving = (node: Node) => node.running(LEAVING) > 0;

/** What a panel's paper does whenever the panel opens: it springs up. Only a tap beside it reaches the shade. */
export class Springing extends TouchKeeper {
  onEnable() {
    const { node } = this;
    node.stop(COMING);
    node.scale = 0.8;
    node.run(scaleTo(0.25, 1, 1, overshoot), COMING);
  }
}

/**
 * Nothing that the node carries hears of a finger that has touched it in such a time, also when that lifts later; nor of
 * one that is in a hurry as it lands.
 */
function deafWhile(time: string, node: Node, isHasty = (_: Touch) => false) {
  const lost = new WeakSet<Touch>();
  for (const kind of touchKinds)
    node.on(onTheWayDown(kind), (event: TouchEvent) => {
      const { touch } = event;
      // Who begins to tap while it comes has seen it: he is heard as soon as it is there.
      const isInHaste = kind === 'touchstart' && isHasty(touch);
      if (isInHaste || node.running(time)) lost.add(touch);
      if (lost.has(touch)) event.stop();
    });
}

/** Who taps away at something when a panel covers that has to pause once before he is in the panel. */
class Haste {
  private isOver = false;

  begin() {
    this.isOver = false;
  }

  readonly has = ({ start, since }: Touch) => {
    this.isOver ||= !goesOnTapping(start, since);
    return !this.isOver;
  };
}

const UNSEEN = 'unseen';

/** For a panel that nobody has asked for. Who is busy below it presses nothing there before he can have seen it. */
export class Surprise extends Component {
  private readonly haste = new Haste();

  onLoad() {
    deafWhile(UNSEEN, this.node, this.haste.has);
  }

  onEnable() {
    this.haste.begin();
    this.node.run(wait(SEEING.surprise), UNSEEN);
  }
}

/**
 * The paper of a panel that leaves in sight what stands above it: it rises from below, when that has had time to make room.
 * Who still taps at what has been there presses none of its buttons.
 */
export class Rising extends TouchKeeper {
  private home = { x: 0, y: 0 };
  private readonly haste = new Haste();

  onLoad() {
    super.onLoad();
    deafWhile(COMING, this.node, this.haste.has);
    // On a tall screen it comes from the very bottom, not out of the edge of the play area.
    this.node.bleeds = true;
    this.home = this.node.position;
  }

  onEnable() {
    const { node, home } = this;
    this.haste.begin();
    node.stop(COMING);
    node.moveTo(home.x, home.y - 0.65 * AREA.height);
    node.run(sequence(wait(0.25), moveTo(0.4, home.x, home.y, overshoot)), COMING);
  }
}

/** Those that are to be seen, in the order in which they have come. */
const open = new Set<Panel>();

export const isPanelOpen = () => open.size > 0;

/** The one that the player is in. */
export const frontPanel = () => [...open].pop();

/**
 * Every panel of the game: it fades in when its node appears, and keeps its touches from what lies below.
 * `close` lets it go the same way.
 */
export class Panel extends TouchKeeper {
  onLoad() {
    super.onLoad();
    deafWhile(LEAVING, this.node);
  }

  onEnable() {
    const { node } = this;
    open.add(this);
    node.stop(COMING);
    node.opacity = 0;
    node.run(fadeIn(0.15), COMING);
  }

  onDisable() {
    open.delete(this);
  }

  /** Nothing in it can be touched any more. A panel that is to open again is hidden at the end: `close(hide())`. */
  close(end: Action = remove()) {
    const { node } = this;
    if (node.running(LEAVING)) return;
    node.stop(COMING);
    node.run(sequence(fadeOut(0.12), end), LEAVING);
  }
}

/** Wider and higher than any window is, in design pixels. */
export const FAR = 8000;

/** The page takes it up beside the game. */
export class Shade extends Drawing {
  onLoad() {
    super.onLoad();
    this.rectangle({ x: 0, y: 0 }, FAR, FAR, { fill: '#2b1a10' });
  }
}

/** Darkens all behind it, to the edges of the window. Its `opacity` says how much; a tap on it can close the panel. */
export const shade = (tap: Handler = () => {}, placing: Placing = {}) =>
  node('shade', {
    size: [FAR, FAR],
    bleeds: true,
    opacity: 150,
    with: () => [new Shade(), new Button(tap)],
    ...placing,
  });

/** What stands over a screen, as large as the play area: no touch of it reaches what lies below. */
export const panel = (name: string, placing: Placing = {}, ...children: Plan[]) =>
  made(
    name,
    node => {
      [node.width, node.height] = [AREA.width, AREA.height];
      node.attach(new Panel());
    },
    placing,
    children,
  );
