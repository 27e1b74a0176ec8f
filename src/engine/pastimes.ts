import type { Action } from './actions.ts';
import { Component } from './component.ts';
import { machine } from './machine.ts';
import { frontPanel, Panel } from './panel.ts';
import { HAIR } from './timers.ts';

/** Seconds in which nobody moves, between one and the next. */
const PAUSE = 2;
/** Seconds from one picture of a motion to the next: nobody follows it with a finger, and every picture costs. */
const PICTURE = 1 / 30;

interface Turn {
  pastime: Pastime;
  run: ReturnType<Action>;
}

/** Who moves now, and how. */
let turn: Turn | undefined;
/** Whoever has had a turn goes to the end. */
const line: Pastime[] = [];
/** Seconds since the last picture or the last turn, and after how many of them something is to be done. */
let passed = 0;
let due = PAUSE;

/**
 * A small motion that a thing makes again and again for as long as it is seen. All of them take turns, so that one thing
 * moves at a time.
 */
export class Pastime extends Component {
  /** Whoever wants to be noticed has the first turn when it appears. */
  constructor(
    readonly motion: () => Action,
    private readonly isFirst = false,
  ) {
    super();
  }

  onEnable() {
    line.splice(this.isFirst ? 0 : Math.floor(Math.random() * (line.length + 1)), 0, this);
  }

  /** Nobody is found half-way when it appears again. */
  onDisable() {
    line.splice(line.indexOf(this), 1);
    if (turn?.pastime !== this) return;
    turn.run(Number.POSITIVE_INFINITY);
    turn = undefined;
  }
}

/** Nobody moves behind a panel, nor for players who have asked for less motion. */
function nextTurn(): Turn | undefined {
  if (machine.isCalm) return;
  const panel = frontPanel();
  const pastime = line.find(({ node }) => node.getAbove(Panel) === panel);
  if (!pastime) return;
  line.push(...line.splice(line.indexOf(pastime), 1));
  return { pastime, run: pastime.motion()(pastime.node) };
}

export function runPastimes(seconds: number) {
  passed += seconds;
  if (passed < due - HAIR) return;
  const [last, since] = [turn, passed];
  // One that fails is over, and the next one comes after a pause.
  turn = undefined;
  passed = 0;
  due = PAUSE;
  if (!last) turn = nextTurn();
  else if (last.run(since) === undefined) turn = last;
  if (turn) due = PICTURE;
}

export function restPastimes(seconds: number) {
  passed += seconds;
}

/** Seconds until somebody moves. */
export const nextPastime = () => (line.length ? Math.max(0, due - passed) : Number.POSITIVE_INFINITY);
