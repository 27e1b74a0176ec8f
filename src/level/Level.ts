import { AccelerometerUtil } from '../core/AccelerometerUtil.ts';
import { type Action, call } from '../engine/actions.ts';
import { type Bound, bound, type Fields } from '../engine/bind.ts';
import type { ComponentClass } from '../engine/component.ts';
import { events } from '../engine/events.ts';
import type { Point } from '../engine/geometry.ts';
import type { Reading } from '../engine/motion.ts';
import type { Node } from '../engine/node.ts';
import { LevelPlayedResultType } from './LevelPlayedResultType.ts';
import { ResRequirer } from './ResRequirer.ts';

/** The base of every level script: counts wrong moves, ends the visit in a win, and shows the marks. */
export class Level extends ResRequirer {
  static readonly EventOverGame = 'Level.EventOverGame';
  static readonly EventPlayGame = 'Level.EventPlayGame';
  /** Wrong moves since the level was begun. The next visit still finds it, until it has begun itself. */
  static continuousLoseTimes = 0;
  static InPlaying = false;

  /** Its number in the chapter that is played; −1 when the chapter doesn't have it. */
  levelIndex = 0;
  playedResultType = LevelPlayedResultType.Playing;
  /** Set while the level takes no more input. */
  gameOver = false;
  /** A level of one chance sets it to false. */
  hasMoreOpportunitiesPlay = true;
  loseTime = 0;
  winTime = 0;

  // How deep things stand on the level, from the front to the back.
  readonly startGiftNodeLocalZOrder = 31757;
  readonly tipsNodeLocalZOrder = 31747;
  readonly resultNodeLocalZOrder = 31737;
  readonly helpByShareNodeLocalZOrder = 31727;
  readonly tipsCardsNodeLocalZOrder = 31717;
  readonly helpNodeLocalZOrder = 31717;
  readonly topbarNodeLocalZOrder = 31707;
  readonly forceVideoNodeLocalZOrder = 31687;
  readonly resultIconSpriteLocalZOrder = 31667;

  /** Wires the level's input; called once, when all its pictures are there. */
  openTouch?(): void;

  onReady() {
    this.openTouch?.();
  }

  /** Films this visit, as soon as there is something to see. */
  startRecord() {}

  /** The first answer counts: calls back unless the level takes no more input, which it then doesn't. */
  callResult(result: () => void) {
    if (this.gameOver) return;
    this.gameOver = true;
    result();
  }

  /** That was wrong. Where it ends the level, the result comes after so many seconds. */
  lose(_delay?: number) {
    if (this.playedResultType !== LevelPlayedResultType.Playing) return;
    this.loseTime++;
    if (this.hasMoreOpportunitiesPlay) return this.onLose?.();
    this.playedResultType = LevelPlayedResultType.Lose;
    this.gameOver = true;
    this.onLose?.();
  }

  loseCallFunc(delay?: number): Action {
    return call(() => this.lose(delay));
  }

  /** Called at the end of every wrong move. */
  onLose?(): void;

  /** That was right. The result comes after so many seconds. */
  win(_delay?: number) {
    if (this.playedResultType !== LevelPlayedResultType.Playing) return;
    this.playedResultType = LevelPlayedResultType.Win;
    this.gameOver = true;
    this.winTime++;
  }

  winCallFunc(delay?: number): Action {
    return call(() => this.win(delay));
  }

  /** A friendly tick, at a point of its parent's space; without a parent, of the level's. */
  showRightSprite(_position: Point, _scale?: number, _parent?: Node) {}

  /** A friendly cross with its sound; after so many seconds it calls back and goes. */
  showErrorSprite(_position: Point, _scale?: number, _parent?: Node, _duration?: number, _callback?: () => void) {}

  /** Switches the readings of how the phone lies on or off. */
  setAccelerometerEnabled(on: boolean) {
    if (on) {
      events.on(AccelerometerUtil.EventUpdate, this.hearMotion);
      AccelerometerUtil.enabled();
    } else {
      AccelerometerUtil.disabled();
      events.off(AccelerometerUtil.EventUpdate, this.hearMotion);
    }
  }

  /** Hears of each reading while they are on. */
  onAccelerometerChange?(reading: Reading): void;

  private hearMotion = (reading: Reading) => this.onAccelerometerChange?.(reading);
}

/** A level's base class with its nodes as typed fields: `class X extends level({ egg: Node })`. */
export function level<F extends Fields, Base extends ComponentClass<Level> = typeof Level>(
  fields: F,
  base: Base = Level as unknown as Base,
) {
  return bound(fields, base);
}

export type LevelOf<F extends Fields> = Level & Bound<F>;
