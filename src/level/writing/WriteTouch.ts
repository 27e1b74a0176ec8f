import { click } from '../../core/AudioManager.ts';
import type { Node } from '../../engine/node.ts';
import { type Act, inTurn, nothing, vibrate, whilePlaying, wrongTap } from '../mechanics/acts.ts';
import { type Bounds, between, type Limits, whollyInArea } from '../mechanics/boxes.ts';
import { carrying, gripped, pan } from '../mechanics/drag.ts';
import { listen, OneFinger } from '../mechanics/fingers.ts';
import { goTo, settle } from '../mechanics/home.ts';
import { rub, scrub, wipe } from '../mechanics/rub.ts';
import { tap } from '../mechanics/tap.ts';
import { type EndCallbacks, type EndType, ending, WAY_HOME } from './endings.ts';
import { WriteSpace } from './WriteSpace.ts';

/** What every gesture is told; without a node it belongs to the whole play area. */
export interface Wired {
  elementNode?: Node;
  /** Keeps its touches from the nodes around it. */
  stopPropagation?: boolean;
}

type Range = 'unused' | 'default' | 'visible' | 'custom' | 'callback' | 'callabck';

/** One finger's gestures: pan, tap, drag, rub. */
export class WriteTouch extends WriteSpace {
  private singlePoint = new OneFinger();

  /** The finger that drags one of the nodes of which only one may be dragged at a time. */
  get currentTouch_SORREL() {
    return this.singlePoint.touch;
  }

  /** A drag over the play area moves the layer sideways. */
  clickMainLayer(elementNode: Node, twoFinger = false, moveCallback?: Act) {
    this.clickMainLayer_2({ elementNode, twoFinger, moveCallback });
  }

  clickMainLayer_2({ elementNode = this.node, twoFinger = false, moveCallback, direction = 'x' }: Panning) {
    pan(elementNode, { along: direction, fingers: twoFinger ? 2 : undefined, moved: moveCallback });
  }

  /** A tap on it is a wrong move. */
  clickError({ elementNode = this.node, stopPropagation = false }: Wired) {
    tap(elementNode, wrongTap, { at: 'end', still: true, shared: !stopPropagation });
  }

  clickCallBack({ elementNode = this.node, stopPropagation = false, endCallback = nothing }: Tapping) {
    tap(elementNode, inTurn(click, endCallback), { at: 'end', still: true, shared: !stopPropagation });
  }

  clickCallback(options: Tapping) {
    this.clickCallBack(options);
  }

  clickTarget({ elementNode = this.node, stopPropagation = false, ...options }: Dragging) {
    const { singlePoint = false, useCapture = false, twoFinger = false, oneFinger = false } = options;
    const { moveX = true, moveY = true, limitedRange = 'unused', limitedCustomArr = {} } = options;
    const { startCallback = nothing, moveCallback = nothing, endType = 'errorBack' } = options;
    const within: Partial<Record<Range, Bounds>> = {
      default: () => true,
      visible: whollyInArea(),
      custom: between(limitedCustomArr),
    };
    const along = `${moveX ? 'x' : ''}${moveY ? 'y' : ''}` as const;
    const follow = carrying([elementNode], {
      along,
      within: within[limitedRange] ?? (() => false),
      moved: moveCallback,
    });
    const step = limitedRange === 'callback' || limitedRange === 'callabck' ? moveCallback : follow;

    settle(elementNode);
    const reactions = {
      start: startCallback,
      move: whilePlaying(gripped(elementNode, twoFinger ? 2 : oneFinger ? 1 : undefined, step)),
      release: ending(endType, elementNode, options),
    };
    // A loose thing asks for nothing, however many fingers it takes.
    const fingers = twoFinger && endType !== 'error' ? 2 : undefined;
    const hearing = { shared: !stopPropagation, first: useCapture, fingers } as const;
    listen(elementNode, singlePoint ? this.singlePoint.only(reactions) : reactions, hearing);
  }

  /** Sends the node somewhere, or home, even when it can't be dragged. */
  moveTargetTo(node: Node, position = node.state.startPos ?? node.position) {
    goTo(node, position, WAY_HOME);
  }

  /** To and fro over the node, until it counts or until the node, or another, is wiped away. */
  rubTarget({ elementNode = this.node, stopPropagation = false, ...options }: Rubbing) {
    const { rubType = 'count', showLose = false, opacityTarget = elementNode, rubCallback = nothing } = options;
    const done = inTurn(vibrate, rubCallback);
    const how = { tap: showLose ? wrongTap : nothing, shared: !stopPropagation };
    settle(elementNode);
    if (rubType === 'count') return rub(elementNode, 10, done, how);
    elementNode.state.isRubOver = false;
    wipe(opacityTarget, done, { by: elementNode, ...how });
  }

  /** Drags the node to and fro over another one. */
  rubTargetCrash({ elementNode = this.node, crashNode = this.node, stopPropagation = false, ...options }: Scrubbing) {
    const { showLose = false, maxMoveCount = 10, rubCallback = nothing } = options;
    scrub(elementNode, crashNode, maxMoveCount, inTurn(vibrate, rubCallback), {
      start: options.startCallback,
      release: options.endCallback,
      tap: showLose ? wrongTap : nothing,
      shared: !stopPropagation,
    });
  }
}

interface Panning {
  elementNode?: Node;
  twoFinger?: boolean;
  moveCallback?: Act;
  direction?: 'x' | 'y';
}

interface Tapping extends Wired {
  endCallback?: Act;
}

interface Dragging extends Wired, EndCallbacks {
  /** Only one such node can be dragged at a time. */
  singlePoint?: boolean;
  /** Hears its touches before the nodes inside it. */
  useCapture?: boolean;
  startCallback?: Act;
  moveX?: boolean;
  moveY?: boolean;
  /** How far the node follows the finger; "callback" leaves that to `moveCallback`. */
  limitedRange?: Range;
  limitedCustomArr?: Limits;
  /** Moves only while a second finger is down, or only while none is. */
  twoFinger?: boolean;
  oneFinger?: boolean;
  moveCallback?: Act;
  endType?: EndType;
}

interface Rubbing extends Wired {
  rubType?: 'count' | 'opacity';
  /** A tap is a wrong move. */
  showLose?: boolean;
  opacityTarget?: Node;
  rubCallback?: Act;
}

interface Scrubbing extends Wired {
  crashNode?: Node;
  showLose?: boolean;
  maxMoveCount?: number;
  startCallback?: Act;
  rubCallback?: Act;
  endCallback?: Act;
}
