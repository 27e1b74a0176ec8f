import { GONE, type Node } from './node.ts';
import { cancelTimers, type Repetition, setTimer } from './timers.ts';

/**
 * Something that a node can do or show. `onLoad` runs when its node first comes to life in the scene,
 * `start` before its first frame, `update` in every frame while nothing hides it.
 */
export class Component {
  /** Every script has it from its beginning: so a scene can call nothing by this name. */
  node: Node = undefined!;

  onLoad?(): void;
  start?(): void;
  update?(seconds: number): void;
  onEnable?(): void;
  onDisable?(): void;
  onDestroy?(): void;

  /**
   * Calls back once, in the first frame when the time has passed; a callback that is already pending keeps its time.
   * A method can be handed over as it is.
   */
  after(seconds: number, callback: () => void) {
    setTimer(this, callback, { first: seconds, every: 0, times: 1 });
  }

  /** Calls back again and again, first after one interval unless `first` says otherwise. */
  every(seconds: number, callback: () => void, repetition: Partial<Omit<Repetition, 'every'>> = {}) {
    setTimer(this, callback, { first: seconds, every: seconds, times: Number.POSITIVE_INFINITY, ...repetition });
  }

  /** Forgets a pending callback, or all of them. */
  cancel(callback?: () => void) {
    cancelTimers(this, callback);
  }

  /** What was begun ends with this component's node: `this.untilGone(events.on('news', this.read))`. */
  untilGone(...ends: (() => void)[]) {
    for (const end of ends) this.node.once(GONE, end);
  }

  /** For whatever answers late: the callback does nothing once this component's node is gone. */
  whileHere<Answer extends unknown[]>(callback: (...answer: Answer) => void) {
    return (...answer: Answer) => {
      if (!this.node.destroyed) callback(...answer);
    };
  }
}

export type ComponentClass<C extends Component = Component> = abstract new (...args: any[]) => C;
