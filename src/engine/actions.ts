import { forEachAnyway } from './anyway.ts';
import type { Node } from './node.ts';
import { HAIR, hasTime } from './timers.ts';

/** Begins on a node, is then fed seconds, and answers with those it did not need; nothing while it still runs. */
export type Action = (node: Node) => Running;
type Running = (seconds: number) => number | undefined;

/** A way to spend the time: how far along (0 to 1) after which part of it. */
type Pace = (part: number) => number;
export const easeIn: Pace = part => part * part;
export const easeOut: Pace = part => 1 - (1 - part) ** 2;
export const easeInOut: Pace = part => (part < 0.5 ? 2 * part * part : 1 - 2 * (1 - part) ** 2);
/** Shoots a little beyond the end and comes back. */
export const overshoot: Pace = part => 1 + 2.7 * (part - 1) ** 3 + 1.7 * (part - 1) ** 2;
const steady: Pace = part => part;

/** An action that lasts: `begin` reads the start values; the function it gives draws any part of the way, 1 at its end. */
const over =
  (duration: number, begin: (node: Node) => (part: number) => void, pace = steady): Action =>
  node => {
    const draw = begin(node);
    let passed = 0;
    return seconds => {
      passed += seconds;
      const done = passed >= duration - HAIR;
      draw(done ? 1 : pace(passed / duration));
      return done ? Math.max(0, passed - duration) : undefined;
    };
  };

type Change = { [Key in 'x' | 'y' | 'rotation' | 'scaleX' | 'scaleY' | 'opacity']?: number };

/** Brings numbers of the node to the given ones. */
const to = (duration: number, ends: Change, pace?: Pace) =>
  over(
    duration,
    node => {
      const ways = (Object.keys(ends) as (keyof Change)[]).map(key => ({ key, from: node[key], end: ends[key]! }));
      return part => {
        for (const { key, from, end } of ways) node[key] = part === 1 ? end : from + (end - from) * part;
      };
    },
    pace,
  );

/** Adds to numbers of the node, on top of whatever else moves them meanwhile; `sums` are those of any part of the way. */
const by = (duration: number, sums: (part: number) => Change, pace?: Pace) =>
  over(
    duration,
    node => {
      const ways = (Object.keys(sums(0)) as (keyof Change)[]).map(key => ({ key, from: node[key], last: node[key] }));
      return part => {
        const now = sums(part);
        for (const way of ways) {
          way.from += node[way.key] - way.last;
          node[way.key] = way.last = way.from + now[way.key]!;
        }
      };
    },
    pace,
  );

export const moveTo = (duration: number, x: number, y: number, pace?: Pace) => to(duration, { x, y }, pace);
export const moveBy = (duration: number, x: number, y: number, pace?: Pace) =>
  by(duration, part => ({ x: x * part, y: y * part }), pace);
/** Clockwise degrees, never the shortest way. */
export const turnTo = (duration: number, rotation: number, pace?: Pace) => to(duration, { rotation }, pace);
export const turnBy = (duration: number, rotation: number, pace?: Pace) =>
  by(duration, part => ({ rotation: rotation * part }), pace);
export const scaleTo = (duration: number, scaleX: number, scaleY = scaleX, pace?: Pace) =>
  to(duration, { scaleX, scaleY }, pace);
export const fadeTo = (duration: number, opacity: number) => to(duration, { opacity });
export const fadeIn = (duration: number) => fadeTo(duration, 255);
export const fadeOut = (duration: number) => fadeTo(duration, 0);

/** In `jumps` arcs of the given height to a place that lies (x, y) away. */
export const jumpBy = (duration: number, x: number, y: number, height: number, jumps = 1) =>
  by(duration, part => {
    const inArc = (part * jumps) % 1;
    return { x: x * part, y: y * part + height * 4 * inArc * (1 - inArc) };
  });

export const jumpTo =
  (duration: number, x: number, y: number, height: number, jumps = 1): Action =>
  node =>
    sequence(jumpBy(duration, x - node.x, y - node.y, height, jumps), place(x, y))(node);

/** Along a curve with two handles, all three points counted from where the node stands. */
const curveBy = (duration: number, handle1: number[], handle2: number[], end: number[]) =>
  by(duration, part => {
    const rest = 1 - part;
    const [x, y] = [0, 1].map(
      axis => 3 * rest * rest * part * handle1[axis] + 3 * rest * part * part * handle2[axis] + part ** 3 * end[axis],
    );
    return { x, y };
  });

export const curveTo =
  (duration: number, handle1: number[], handle2: number[], end: number[]): Action =>
  node => {
    const fromHere = ([x, y]: number[]) => [x - node.x, y - node.y];
    return sequence(
      curveBy(duration, fromHere(handle1), fromHere(handle2), fromHere(end)),
      place(end[0], end[1]),
    )(node);
  };

/** To one side, as far to the other, and back, so many times. */
export function wobble(duration: number, degrees: number, times = 1) {
  const quarter = duration / times / 4;
  const once = sequence(turnBy(quarter, degrees), turnBy(2 * quarter, -2 * degrees), turnBy(quarter, degrees));
  return repeat(once, times);
}

export const blink = (duration: number, times: number) =>
  over(duration, node => {
    const shown = node.active;
    return part => {
      node.active = part === 1 ? shown : (part * times) % 1 > 0.5;
    };
  });

const channels = (color: string) => [1, 3, 5].map(start => Number.parseInt(color.slice(start, start + 2), 16));

/** Colours are written like '#ff8800'. */
export const tintTo = (duration: number, color: string) =>
  over(duration, node => {
    const from = channels(node.color);
    const end = channels(color);
    return part => {
      const mixed = from.map((value, index) => Math.round(value + (end[index] - value) * part));
      node.color = `#${mixed.map(value => value.toString(16).padStart(2, '0')).join('')}`;
    };
  });

export const wait = (duration: number) => over(duration, () => () => {});

/** Done at once, with all the time left for what follows. */
const atOnce =
  (change: (node: Node) => void): Action =>
  node =>
  seconds => {
    change(node);
    return seconds;
  };

/** When it stops the action that it is a part of, the steps after it never begin. */
export const call =
  (callback: (node: Node) => void): Action =>
  node =>
  seconds => {
    callback(node);
    return current?.gone ? undefined : seconds;
  };

export const show = () => atOnce(node => (node.active = true));
export const hide = () => atOnce(node => (node.active = false));
export const place = (x: number, y: number) => atOnce(node => node.moveTo(x, y));
export const remove = () => atOnce(node => node.destroy());
export const mirror = () => atOnce(node => (node.scaleX *= -1));

export const sequence =
  (...actions: Action[]): Action =>
  node => {
    let next = 0;
    let running = actions[next++]?.(node);
    return seconds => {
      let left: number | undefined = seconds;
      while (running) {
        left = running(left);
        if (left === undefined) return;
        running = actions[next++]?.(node);
      }
      return left;
    };
  };

export const together =
  (...actions: Action[]): Action =>
  node => {
    let running = actions.map(action => action(node));
    return seconds => {
      let left = seconds;
      running = running.filter(run => {
        const rest = run(seconds);
        if (rest !== undefined) left = Math.min(left, rest);
        return rest === undefined;
      });
      return running.length ? undefined : left;
    };
  };

/** Without a number of times, until it is stopped. */
export const repeat =
  (action: Action, times = Number.POSITIVE_INFINITY): Action =>
  node => {
    let round = 1;
    let running = action(node);
    return seconds => {
      for (let left = seconds; ; ) {
        const rest = running(left);
        if (rest === undefined) return;
        if (++round > times) return rest;
        running = action(node);
        // An endless round that takes no time gives the frame its turn.
        if (rest === left && times === Number.POSITIVE_INFINITY) return;
        left = rest;
      }
    };
  };

/** Runs on another node than the one that runs the sequence. */
export const on =
  (other: Node, action: Action): Action =>
  () =>
    action(other);

interface Act {
  node: Node;
  run: Running;
  tag?: unknown;
  gone?: boolean;
}

let acts: Act[] = [];
/** The one that has its turn. */
let current: Act | undefined;

/** Without a tag, all of the node's actions. */
const actsOf = (node: Node, tag?: unknown) =>
  acts.filter(act => act.node === node && !act.gone && (tag === undefined || act.tag === tag));

export function runAction(node: Node, action: Action, tag?: unknown) {
  if (!node.destroyed) acts.push({ node, run: action(node), tag });
}

export function stopActions(node: Node, tag?: unknown) {
  for (const act of actsOf(node, tag)) act.gone = true;
}

export const countActions = (node: Node, tag?: unknown) => actsOf(node, tag).length;

/** Hidden nodes go on acting; those outside the scene wait. An action that fails is over. */
export function runActions(seconds: number) {
  acts = acts.filter(act => !act.gone);
  forEachAnyway([...acts], act => {
    if (act.gone || !hasTime(act.node)) return;
    current = act;
    let left: number | undefined = 0;
    try {
      left = act.run(seconds);
    } finally {
      if (left !== undefined) act.gone = true;
    }
  });
  current = undefined;
}

export const actionsRun = () => acts.some(act => !act.gone && hasTime(act.node));
