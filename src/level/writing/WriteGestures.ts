import { click } from '../../core/AudioManager.ts';
import type { Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';
import type { Touch, TouchEvent } from '../../engine/touches.ts';
import { type Act, nothing, whilePlaying, wrongTap } from '../mechanics/acts.ts';
import { listen } from '../mechanics/fingers.ts';
import { settle } from '../mechanics/home.ts';
import { swing } from '../mechanics/turn.ts';
import { type Parting, pinching, Strides, spreading, zoom } from '../mechanics/twoFingers.ts';
import { type Way, went } from '../mechanics/ways.ts';
import { type Wired, WriteTouch } from './WriteTouch.ts';

declare module '../../engine/node.ts' {
  interface NodeState {
    // Gestures that have succeeded on the node; a level that clears one lets it happen again.
    isSplitOver?: boolean;
    isPinchOver?: boolean;
    isSlideOver?: boolean;
    /** No finger can turn it. */
    isNotRotate?: boolean;
    /** Its angle lies in one of the ranges that are right. */
    isRotationRight?: boolean;
    /** The finger that turns it. */
    validTouch?: Touch;
  }
}

/** Scale, turn, spread, pinch and swipe. */
export class WriteGestures extends WriteTouch {
  // Gestures that have succeeded on any node of the level; a level that clears one lets it happen again.
  isSplitOver = false;
  isPinchOver = false;
  isSlideOver = false;
  /** A level sets it to false when its node is to go on scaling. */
  isScaleOver?: boolean;
  /** Who turns unless somebody else is named. */
  declare man: Node;

  /** Two fingers make the node larger or smaller. */
  scaleTarget({ elementNode = this.node, eventNode = elementNode, stopPropagation = false, ...options }: Scaling) {
    const { maxScale = 1, minScale = 0.5, rightScale = 0.97, changeBig = true } = options;
    const { scaleCallback = nothing, failScaleCallback = nothing } = options;
    const { state } = elementNode;
    const zoomed: Act = event => {
      const { scale } = elementNode;
      if (changeBig ? scale < rightScale : scale > rightScale) return failScaleCallback(event);
      const before = this.isScaleOver;
      state.isScaleOver = true;
      scaleCallback(event);
      if (before !== undefined || this.isScaleOver !== false) return;
      state.isScaleOver = false;
      this.isScaleOver = undefined;
    };
    state.isScaleOver = false;
    const limits = { least: minScale, most: maxScale };
    zoom(elementNode, { by: eventNode, ...limits, zoomed, forEver: true, shared: !stopPropagation });
  }

  /** A finger turns the node around the place where it stands now; judged when it lifts. */
  rotateTarget({ elementNode = this.man, eventNode = elementNode, stopPropagation = false, ...options }: Turning) {
    const { twoFinger = false, banRotationRangeArr: [from, to] = [], rotationRangeArr = [] } = options;
    const { moveCallback = nothing, winCallback = nothing, errorCallback = () => {} } = options;
    const { state } = elementNode;
    const strides = new Strides();
    const around = (finger: Touch) => {
      const seen = (point: Point) => elementNode.parent!.localPoint(point);
      return swing(state.startPos!, seen(strides.from(finger)), seen(finger.location));
    };
    const start: Act = ({ touch }) => {
      if (!state.validTouch?.down) state.validTouch = touch;
    };
    const move = whilePlaying(event => {
      const { touch, touches } = event;
      if (!state.validTouch?.down || state.isNotRotate || (twoFinger && touches.length < 2)) return;
      const turning = twoFinger ? touches.slice(0, 2) : touch === state.validTouch ? [touch] : [];
      const turned = elementNode.angle - turning.reduce((sum, finger) => sum + around(finger), 0);
      const angle = ((turned % 360) + 360) % 360;
      if (angle > from && angle < to) return console.log(`${this.levelName}: no turning to ${angle}°`);
      elementNode.angle = angle;
      state.isRotationRight = rotationRangeArr.some(([least, most]) => angle >= least && angle <= most);
      moveCallback(event);
    });
    const release: Act = event => {
      if (event.touch !== state.validTouch) return;
      state.validTouch = undefined;
      if (state.isNotRotate) return;
      click();
      if (state.isRotationRight) winCallback(event);
      else errorCallback(event, this.gameOver);
    };
    settle(elementNode);
    Object.assign(state, { isNotRotate: false, isRotationRight: false, validTouch: undefined });
    listen(eventNode, { start, move, release }, { shared: !stopPropagation, fingers: twoFinger ? 2 : undefined });
  }

  /** Two fingers are drawn apart over the node. */
  splitTarget({ winDis = 250, singleFingerDis = 50, ...options }: Parted) {
    this.partFingers(
      'isSplitOver',
      spreading,
      { distance: winDis, travel: Math.min(singleFingerDis, winDis / 2) },
      options,
    );
  }

  /** Two fingers are drawn together over the node. */
  pinchTarget({ winDis = 200, singleFingerDis = 50, ...options }: Parted) {
    this.partFingers('isPinchOver', pinching, { distance: winDis, travel: singleFingerDis }, options);
  }

  private partFingers(flag: 'isSplitOver' | 'isPinchOver', gesture: typeof spreading, how: Parting, options: Parted) {
    const { elementNode = this.node, useGlobal = true, stopPropagation = false, endCallback = nothing } = options;
    const flags = useGlobal ? this : elementNode.state;
    const done: Act = event => {
      if (flags[flag]) return;
      flags[flag] = true;
      endCallback(event);
    };
    elementNode.state[flag] = false;
    listen(elementNode, { move: whilePlaying(gesture(done, how)) }, { shared: !stopPropagation, fingers: 2 });
  }

  /** A finger, or two, drawn over the node in one direction; judged when it lifts. */
  slideTarget({ elementNode = this.node, stopPropagation = false, twoFinger = false, ...options }: Sliding) {
    const { fingerType = 'both', direction = 'rightX', winDis = 55, showLose = true } = options;
    const { repeat = true, endCallback = () => {} } = options;
    const wanted = twoFinger ? 'two' : fingerType;
    const { state } = elementNode;
    let kind: 'one' | 'two' = 'one';
    const move = whilePlaying(event => {
      if (event.touches.length > 1) kind = 'two';
    });
    const release = whilePlaying(event => {
      const used = kind;
      kind = 'one';
      if (event.touch.isTap) return showLose && wrongTap(event);
      if (went(event, ways[direction]) < winDis || (wanted !== 'both' && wanted !== used)) return;
      if (state.isSlideOver && !repeat) return;
      endCallback(event, used);
      this.isSlideOver = state.isSlideOver = true;
    });
    state.isSlideOver = false;
    const fingers = wanted === 'two' ? 2 : undefined;
    listen(elementNode, { start: nothing, move, release }, { shared: !stopPropagation, fingers });
  }
}

const ways: Record<Direction, Way> = { leftX: 'left', rightX: 'right', bottomY: 'down', topY: 'up' };
type Direction = 'leftX' | 'rightX' | 'bottomY' | 'topY';

interface Scaling extends Wired {
  /** Where the fingers are, when that is another node. */
  eventNode?: Node;
  maxScale?: number;
  minScale?: number;
  /** At this scale it is done: from there on upwards, or downwards without `changeBig`. */
  rightScale?: number;
  changeBig?: boolean;
  scaleCallback?: Act;
  failScaleCallback?: Act;
}

interface Turning extends Wired {
  eventNode?: Node;
  twoFinger?: boolean;
  /** Angles between these two can't be reached. */
  banRotationRangeArr?: number[];
  /** Pairs of angles between which it is right. */
  rotationRangeArr?: number[][];
  moveCallback?: Act;
  winCallback?: Act;
  errorCallback?(event: TouchEvent, gameOver: boolean): void;
}

interface Parted extends Wired {
  /** One success closes this gesture on all nodes of the level. */
  useGlobal?: boolean;
  winDis?: number;
  /** How far each finger has to come. */
  singleFingerDis?: number;
  endCallback?: Act;
}

interface Sliding extends Wired {
  /** A tap is a wrong move. */
  showLose?: boolean;
  twoFinger?: boolean;
  fingerType?: 'one' | 'two' | 'both';
  direction?: Direction;
  winDis?: number;
  repeat?: boolean;
  endCallback?(event: TouchEvent, fingers: 'one' | 'two'): void;
}
