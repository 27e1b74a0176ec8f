import { shuffle } from '../../core/shuffle.ts';
import { call, fadeTo, hide, moveTo, sequence, show, wait } from '../../engine/actions.ts';
import { distance, holds, type Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';
import type { ProgressBar } from '../../engine/progressBar.ts';
import { type Act, inTurn, nothing, vibrate, whilePlaying, wrongTap } from '../mechanics/acts.ts';
import { carrying } from '../mechanics/drag.ts';
import { isAlone, listen, OneFinger } from '../mechanics/fingers.ts';
import { settle } from '../mechanics/home.ts';
import { overlap } from '../mechanics/overlap.ts';
import { Strokes } from '../mechanics/rub.ts';
import { WriteWords } from './WriteWords.ts';

/** Further gestures, for levels with lenses, lines, paths, bars and words. */
export class WriteLevel_1 extends WriteWords {
  /** Whether a thing is at another: near enough for the difference of their sizes, or with its middle over it. */
  intersectsResult({ targetNode, otherNode, type = 'distance', disParam = NEAR }: Near) {
    if (type === 'contact') return holds(targetNode.worldBoxWithChildren, otherNode.worldPoint());
    const {
      proportion = Number.NaN,
      minValue = Number.NEGATIVE_INFINITY,
      maxValue = Number.POSITIVE_INFINITY,
    } = disParam;
    const room = Math.min(targetNode.width - otherNode.width, targetNode.height - otherNode.height);
    const limit = Math.min(Math.max(room / proportion, minValue), maxValue);
    return distance(this.convertToNodeAR(targetNode), this.convertToNodeAR(otherNode)) <= limit;
  }

  /** From point to point at one speed. The conditions are asked at the points. */
  moveToTarget({ elementNode, pointArr = [], speed = 300, ...options }: Travelling) {
    const { moveCallback, winCondition, winCallback, endCondition = () => true, endCallback } = options;
    if (!pointArr.length || speed <= 0) return;
    const [next, ...others] = pointArr;
    const arrive = () => {
      const place = elementNode.worldPoint();
      if (winCondition?.()) return winCallback?.(place);
      if (!others.length) return endCondition() && endCallback?.(place);
      moveCallback?.(place);
      this.moveToTarget({ elementNode, pointArr: others, speed, ...options });
    };
    const seconds = Math.floor(distance(elementNode, next)) / speed;
    elementNode.run(sequence(moveTo(seconds, next.x, next.y), call(arrive)));
  }

  /** Seconds from one point, or one coordinate, to another. */
  calculateMoveTime<Place extends Point | number>(from: Place, to: Place, speed: number) {
    return (typeof from === 'number' ? Math.abs(Number(to) - from) : distance(from, to as Point)) / speed;
  }

  /** Quick taps fill a bar, which drains when they stop. */
  clickProgressBar({ elementNode, proBar, winCount = 5, initProgress = 0, ...options }: Pumping) {
    const { minProgress = 0, maxProgress = 1, isSubProgress = true, winCallBack } = options;
    const { addProgressSpeed = 0.01, addProgressCount = 0.02, addMoveCallBack = () => {} } = options;
    const { subProgressSpeed = 0.02, subProgressCount = 0.01, subMoveCallBack = () => {} } = options;
    if (!elementNode) return console.warn('clickProgressBar——elementNode节点不存在');
    if (!proBar) return console.warn('clickProgressBar——proBar节点不存在');

    let goal = initProgress;
    let filling = false;
    proBar.progress = initProgress;
    const fill = () => {
      if (proBar.progress < goal) {
        proBar.progress += addProgressCount;
        addMoveCallBack();
        if (proBar.progress < maxProgress || !winCallBack) return;
        winCallBack();
        return this.cancel(fill);
      }
      proBar.progress = goal;
      filling = false;
      this.cancel(fill);
      if (isSubProgress && goal > minProgress) this.every(subProgressSpeed, drain);
    };
    const drain = () => {
      if (proBar.progress > minProgress) {
        goal = proBar.progress -= subProgressCount;
        return subMoveCallBack();
      }
      goal = proBar.progress = minProgress;
      this.cancel(drain);
    };
    const release = whilePlaying(() => {
      goal = Math.min(goal + maxProgress / winCount, maxProgress);
      if (filling) return;
      filling = true;
      this.cancel(drain);
      this.every(addProgressSpeed, fill);
    });
    listen(elementNode, new OneFinger().only({ release }), { shared: true });
  }

  /** Drags a node to and fro over several others, until all of them are rubbed away. */
  rubTargetCrash_1({ elementNode = this.node, crashNodeArr, stopPropagation = false, ...options }: Cleaning) {
    const { showLose = false, maxMoveCount = 10, startCallback = nothing } = options;
    const { rubCallback = nothing, endCallback = nothing } = options;
    const { state } = elementNode;
    const strokes = new Strokes();
    const counts = new Map<Node, number>();
    const follow = carrying([elementNode]);
    settle(elementNode);
    state.isRubOver = false;

    const move = whilePlaying(event => {
      if (!isAlone(event)) return;
      follow(event);
      const met = crashNodeArr.filter(node => !node.state.isRubOver && overlap(node, elementNode));
      if (!strokes.follow(event) || !met.length) return;
      strokes.add();
      for (const node of met) {
        const count = (counts.get(node) ?? 0) + 1;
        counts.set(node, count);
        if (count !== maxMoveCount || state.isRubOver) continue;
        node.active = false;
        node.state.isRubOver = true;
        if (!crashNodeArr.every(node => node.state.isRubOver)) continue;
        state.isRubOver = true;
        vibrate();
        rubCallback(event);
      }
    });
    const reset = () => {
      strokes.reset();
      counts.clear();
    };
    const release = inTurn(endCallback, reset, event => showLose && event.touch.isTap && wrongTap(event));
    listen(elementNode, { start: startCallback, move, release }, { shared: !stopPropagation });
  }

  /** Shows the node for a blink of 0.15 seconds. */
  showMouth(node: Node) {
    const beat = wait(0.05);
    node.run(sequence(show(), beat, fadeTo(0, 0), beat, fadeTo(0, 255), beat, hide()));
  }

  shuffle = shuffle;
}

const NEAR = { proportion: 4, minValue: 5, maxValue: 10 };

interface Near {
  targetNode: Node;
  otherNode: Node;
  type?: 'distance' | 'contact';
  /** Which part of the difference of their sizes may lie between them, and the bounds of that. */
  disParam?: Partial<typeof NEAR>;
}

interface Travelling {
  elementNode: Node;
  /** In the space of the node's parent. */
  pointArr?: Point[];
  /** Pixels a second. */
  speed?: number;
  /** All of these get the point that was reached, in the world's space. */
  moveCallback?(place: Point): void;
  winCondition?(): boolean;
  winCallback?(place: Point): void;
  endCondition?(): boolean;
  endCallback?(place: Point): void;
}

interface Pumping {
  elementNode?: Node;
  proBar?: ProgressBar;
  /** So many taps fill it. */
  winCount?: number;
  initProgress?: number;
  minProgress?: number;
  maxProgress?: number;
  /** Seconds from step to step, and how large a step is. */
  addProgressSpeed?: number;
  addProgressCount?: number;
  isSubProgress?: boolean;
  subProgressSpeed?: number;
  subProgressCount?: number;
  addMoveCallBack?(): void;
  subMoveCallBack?(): void;
  winCallBack?(): void;
}

interface Cleaning {
  elementNode?: Node;
  crashNodeArr: Node[];
  stopPropagation?: boolean;
  showLose?: boolean;
  maxMoveCount?: number;
  startCallback?: Act;
  rubCallback?: Act;
  endCallback?: Act;
}
