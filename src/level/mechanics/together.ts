import type { Node } from '../../engine/node.ts';
import type { Touch, TouchEvent } from '../../engine/touches.ts';
import { stir } from '../Springs.ts';
import { type Act, nothing, progress, theLevel, whilePlaying } from './acts.ts';
import { Alarm } from './alarm.ts';
import { type Hearing, isUpon, listen, OneFinger } from './fingers.ts';

export interface Pressing extends Omit<Hearing, 'fingers'> {
  /** A finger was lifted before the press was judged. */
  letGo?: Act;
  /** Some node was left out; gives the fingers that were down. */
  missed?: (fingers: Touch[]) => void;
  /** The fingers that are being collected; presses that share them are judged together. */
  fingers?: Touch[];
}

/** All the nodes have to be pressed at once: within so many seconds from the first finger on. */
export function pressTogether(nodes: Node[], seconds: number, done: () => void, how: Pressing = {}) {
  const { letGo = nothing, missed = () => {}, fingers = [], ...hearing } = how;
  const alarm = new Alarm();
  /** Fingers that left unheard don't count, nor does the one that is leaving. */
  const keepThoseDown = () => fingers.splice(0, fingers.length, ...fingers.filter(finger => finger.down));

  const judge = () => {
    keepThoseDown();
    if (theLevel().gameOver || !fingers.length) return;
    const pressed = fingers.splice(0);
    const found = nodes.filter(node => pressed.some(finger => isUpon(finger, node)));
    if (found.length === nodes.length) return done();
    found.forEach(stir);
    missed(pressed);
  };
  const start = (event: TouchEvent) => {
    keepThoseDown();
    if (theLevel().gameOver || fingers.length > nodes.length || !isUpon(event.touch, event.current)) return;
    fingers.push(event.touch);
    if (!alarm.pending) alarm.set(seconds, judge);
  };
  const release = (event: TouchEvent) => {
    if (!fingers.includes(event.touch)) return;
    letGo(event);
    alarm.stop();
    keepThoseDown();
  };
  for (const node of nodes) listen(node, { start, move: nothing, release }, hearing);
}

export interface Gripping extends Hearing {
  /** All nodes have to be taken within so many seconds … */
  within?: number;
  /** … and held for so many more. */
  holding?: number;
  /** All of them are held now. */
  taken?: () => void;
  letGo?: Act;
  /** For each node, when the attempt is off. */
  missed?: () => void;
  /** It is no way to solve the puzzle: whoever takes one of them alone is not half way there, and none stirs. */
  secret?: boolean;
}

/** All the nodes have to be held, each by a finger of its own, however late the last one comes. */
export function gripTogether(nodes: Node[], done: () => void, how: Gripping = {}) {
  const { within = Number.POSITIVE_INFINITY, holding = 0, taken = () => {}, ...others } = how;
  const { letGo = nothing, missed = () => {}, secret = false, ...hearing } = others;
  const grips = new Map<Node, Touch>();
  const deadline = new Alarm();
  const success = new Alarm();

  const allHeld = () => nodes.every(node => grips.get(node)?.down);
  const reset = () => {
    if (theLevel().gameOver) return;
    deadline.stop();
    success.stop();
    grips.clear();
    for (const _ of nodes) missed();
  };
  const start = (event: TouchEvent) => {
    const { current: node, touch } = event;
    if (theLevel().gameOver || grips.get(node)?.down || !isUpon(touch, node)) return;
    grips.set(node, touch);
    if (!deadline.pending) deadline.set(within, () => allHeld() || reset());
    if (!allHeld()) {
      if (!secret) stir(node);
      return;
    }
    taken();
    // Quick fingers may have left again by the next frame.
    if (holding) success.set(holding, () => allHeld() && done());
    else done();
  };
  const release = (event: TouchEvent) => {
    if (theLevel().gameOver || grips.get(event.current) !== event.touch) return;
    // One of them alone is half of the right move.
    if (!secret) progress(event);
    letGo(event);
    reset();
  };
  for (const node of nodes) listen(node, { start, move: nothing, release }, hearing);
}

/** Something goes on from the first finger that lands on the node until the last one has left. Tells whether one is there. */
export function whileHeld(node: Node, taken: Act, letGo: Act, how?: Hearing) {
  const fingers = new OneFinger();
  const { start, release } = fingers.only({
    start: whilePlaying(event => event.touch === fingers.touch && taken(event)),
    release: whilePlaying(letGo),
  });
  // Where the fingers go is for whoever else listens there, or around it.
  listen(node, { start, release }, how);
  return () => fingers.touch !== undefined;
}

/** Tells from now on whether a finger rests on the node, while another one, or the phone, does the rest. */
export const grip = (node: Node, letGo: Act = nothing) => whileHeld(node, nothing, letGo);
