import { EditBox } from '../editBox.ts';
import { rest, STEP, step } from '../frame.ts';
import { centre, type Point } from '../geometry.ts';
import { feedMotion, type Reading } from '../motion.ts';
import type { Node } from '../node.ts';
import { AREA, nodeAt, stage } from '../scenes.ts';
import type { TouchNews } from '../touches.ts';
import { noteFinger, sharedOut } from '../view/fingers.ts';
import { Hand } from './hand.ts';

/** Something that a player does; it yields once for every frame that it takes. */
export type Move = (hand: Hand) => Generator<void>;

/** A node by its name or path ('hairs/1' is a second child), or a point counted from the middle of the play area. */
export type Place = string | [x: number, y: number];

/** Plays on the running scene, with the engine's clock wound by hand. */
export const play = (...moves: Move[]) => playWith(new Hand(), ...moves);

export async function playWith(hand: Hand, ...moves: Move[]) {
  for (const _ of inTurn(...moves)(hand)) await frame();
}

/** So many frames pass between two pictures; the view then takes them all at once. */
let pace = 1;
let waiting = 0;
/** Milliseconds since the first frame. */
let time = 0;
let hasLifted = false;

/** Plays as on a display that paints 20 pictures a second instead of 60. */
export async function onSlowDisplay<Result>(playing: () => Promise<Result>) {
  pace = 3;
  try {
    return await playing();
  } finally {
    pace = 1;
  }
}

const finger = (kind: TouchNews['kind'], id: number, point: Point) => {
  noteFinger({ kind, id, point, time });
  hasLifted ||= kind === 'up';
};

/** One frame, after whatever has been promised by now. */
export async function frame() {
  await Promise.resolve();
  time += STEP * 1000;
  waiting++;
  // A finger that lifts is answered at once.
  if (waiting < pace && !hasLifted) return;
  const steps = waiting;
  waiting = 0;
  hasLifted = false;
  for (const _ of sharedOut(steps, steps * STEP * 1000)) step();
}

/** Whatever was tapped before is long ago: nothing that comes now is its doing. */
export const pause = () => rest(3);

export const inTurn = (...moves: Move[]): Move =>
  function* (hand) {
    for (const move of moves) yield* move(hand);
  };

/** Several fingers, or a finger while the phone is tilted. */
export const atOnce = (...moves: Move[]): Move =>
  function* (hand) {
    let going = moves.map(move => move(hand));
    while ((going = going.filter(move => !move.next().done)).length) yield;
  };

const framesIn = (seconds: number) => Math.max(1, Math.round(seconds * 60));

export const wait = (seconds: number): Move =>
  function* () {
    for (let left = framesIn(seconds); left; left--) yield;
  };

function visible(path: string): Node {
  const node = nodeAt(path);
  if (!node) throw new Error(`There is no node "${path}"`);
  if (!node.alive) throw new Error(`"${path}" is hidden: no player can point at it`);
  return node;
}

const inArea = ([x, y]: [number, number]): Point => ({ x: AREA.width / 2 + x, y: AREA.height / 2 + y });
const pointAt = (place: Place) => (typeof place === 'string' ? centre(visible(place).worldBox) : inArea(place));

let fingers = 0;

/** A finger that lands, follows the way (told in parts of the whole) for so many seconds, and lifts. */
const touch = (seconds: number, begin: (hand: Hand) => (part: number) => Point): Move =>
  function* (hand) {
    const id = ++fingers;
    const way = begin(hand);
    finger('down', id, way(0));
    yield;
    const frames = framesIn(seconds);
    for (let count = 1; count <= frames; count++) {
      finger('move', id, way(count / frames));
      yield;
    }
    finger(hand.isCutOff ? 'lost' : 'up', id, way(1));
    yield;
  };

/** Instead of lifting, the fingers are taken away: by a call, or a gesture of the system. */
export const cutOff = (move: Move): Move =>
  function* (hand) {
    hand.isCutOff = true;
    yield* move(hand);
    hand.isCutOff = false;
  };

export const hold = (place: Place, seconds: number) =>
  touch(seconds, () => {
    const point = pointAt(place);
    return () => point;
  });

/** A thumb that holds the phone at its lower edge lies on the screen from now on. */
export const restThumb: Move = function* (hand) {
  finger('down', ++fingers, inArea([-290, -500]));
  yield* wait(1)(hand);
};

export const tap = (place: Place) => hold(place, 0.05);

/** Taps that follow each other quickly. */
export const taps = (count: number, place: Place) => inTurn(...Array.from({ length: count }, () => tap(place)));

/** On to a node, or as far to the right and up as the numbers say. */
export type Way = string | [right: number, up: number];

const plus = (a: Point, b: Point): Point => ({ x: a.x + b.x, y: a.y + b.y });

/** Pulls what lies there along one way, or along several one after the other. */
export const drag = (place: Place, ways: Way | Way[], seconds = 0.3) =>
  touch(seconds, hand => {
    const grip = typeof place === 'string' ? hand.gripOn(visible(place)) : { x: 0, y: 0 };
    const stops = [plus(pointAt(place), grip)];
    const legs = (typeof ways === 'string' || typeof ways[0] === 'number' ? [ways] : ways) as Way[];
    const lookAhead = () => {
      for (const leg of legs) {
        const [last] = stops.slice(-1);
        stops.push(
          typeof leg === 'string' ? plus(pointAt(leg), plus(grip, hand.slip)) : plus(last, { x: leg[0], y: leg[1] }),
        );
      }
    };
    return part => {
      if (!part) return stops[0];
      // Where things are may change as the finger lands.
      if (stops.length === 1) lookAhead();
      const leg = Math.min(Math.floor(part * legs.length), legs.length - 1);
      const [from, to] = [stops[leg], stops[leg + 1]];
      const along = part * legs.length - leg;
      return { x: from.x + (to.x - from.x) * along, y: from.y + (to.y - from.y) * along };
    };
  });

/** So fast that a single frame sees most of the way. */
export const flick = (place: Place, way: Way) => drag(place, way, 0.05);

/** Back and forth between 0 and 1. */
const swing = (part: number) => 1 - Math.abs(1 - (part % 2));

/** Rubs all over a node, side to side and slowly from its top to its foot. */
export const rub = (name: string, seconds = 2) =>
  touch(seconds, hand => {
    const { x, y, width, height } = visible(name).worldBox;
    const strokes = seconds * 6;
    const start = Math.min(Math.max(0, x + width / 2 + hand.aside(width)), AREA.width);
    return part => ({
      x: part ? x + width * swing(0.5 + part * strokes) : start,
      y: y + height * (0.9 - 0.8 * part),
    });
  });

/** Turns a node around its anchor with one finger, clockwise. */
export const turn = (name: string, degrees: number, seconds = Math.abs(degrees) / 180) =>
  touch(seconds, () => {
    const node = visible(name);
    const { width, height } = node.worldBox;
    const middle = node.worldPoint();
    const reach = Math.min(width, height) / 3;
    return part => {
      const angle = (-part * degrees * Math.PI) / 180;
      return { x: middle.x + reach * Math.cos(angle), y: middle.y + reach * Math.sin(angle) };
    };
  });

/** Two fingers side by side, from one distance between them to another. */
const twoFingers = (place: Place, from: number, to: number) => {
  const finger = (side: number) =>
    touch(0.4, () => {
      const { x, y } = pointAt(place);
      return part => ({ x: x + (side * (from + (to - from) * part)) / 2, y });
    });
  return atOnce(finger(-1), finger(1));
};

export const spread = (place: Place, from = 60, to = 360) => twoFingers(place, from, to);
export const pinch = (place: Place, from = 360, to = 60) => twoFingers(place, from, to);

/** Taps on a line to write on, writes and presses the return key. */
export const type = (place: Place, text: string): Move =>
  function* (hand) {
    yield* tap(place)(hand);
    const line = stage()
      .getAllBelow(EditBox)
      .find(line => line.focused);
    if (!line) throw new Error(`A tap on "${place}" brings no keyboard`);
    line.typed(text);
    line.returned();
    yield;
  };

/** So many taps and pulls without any sense, always the same ones for a seed. */
export const scribble = (count: number, seed = 1): Move =>
  function* (hand) {
    let state = seed;
    const random = (most: number) => {
      state = (state * 48271) % 0x7fffffff;
      return (state / 0x7fffffff - 0.5) * most;
    };
    const place = (): [number, number] => [random(AREA.width), random(AREA.height)];
    for (let left = count; left > 0; left--)
      yield* (random(1) > 0 ? hold(place(), 0.02) : drag(place(), place(), 0.05))(hand);
  };

const readings = (count: number, read: (index: number) => Reading): Move =>
  function* (hand) {
    for (let index = 0; index < count; index++) {
      feedMotion(read(index));
      yield* wait(0.1)(hand);
    }
  };

const sides = {
  upright: { x: 0, y: -1, z: 0 },
  left: { x: -1, y: 0, z: 0 },
  right: { x: 1, y: 0, z: 0 },
  head: { x: 0, y: 1, z: 0 },
  face: { x: 0, y: 0, z: -1 },
};

/** Puts the phone on one of its sides for half a second. */
export const tilt = (side: keyof typeof sides) => readings(5, () => sides[side]);
export const shake = () => readings(8, index => ({ x: index % 2 ? 1.5 : -1.5, y: -1, z: 0 }));
