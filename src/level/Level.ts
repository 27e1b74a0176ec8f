import { type Bound, bound, type Fields } from '../engine/bind.ts';
import { Component, type ComponentClass } from '../engine/component.ts';
import type { Point } from '../engine/geometry.ts';
import type { Reading } from '../engine/motion.ts';
import type { Sheet } from '../engine/pictures.ts';
import { LevelPlayedResultType } from './LevelPlayedResultType.ts';

/** The base of every level script: counts wrong moves, ends the visit in a win, and shows the marks. */
export class Level extends Component {
  /** The name of its scene, which the loader hands over: no minifier can change it. */
  levelName = '';
  /** The sheet that was drawn for it. */
  pictures: Sheet = {};
  playedResultType = LevelPlayedResultType.Playing;
  /** Set while the level takes no more input. */
  gameOver = false;
  hasMoreOpportunitiesPlay = true;
  loseTime = 0;
  winTime = 0;

  start() {
    this.openTouch?.();
  }

  /** Wires the level's input; called once, when all its pictures are there. */
  openTouch?(): void;

  lose(_delay?: number) {
    if (this.playedResultType !== LevelPlayedResultType.Playing) return;
    this.loseTime++;
    if (this.hasMoreOpportunitiesPlay) return;
    this.playedResultType = LevelPlayedResultType.Lose;
    this.gameOver = true;
  }

  win(_delay?: number) {
    if (this.playedResultType !== LevelPlayedResultType.Playing) return;
    this.playedResultType = LevelPlayedResultType.Win;
    this.gameOver = true;
    this.winTime++;
  }

  /** Switches the readings of how the phone lies on or off. */
  setAccelerometerEnabled(_on: boolean) {}

  /** Hears of each reading while they are on. */
  onAccelerometerChange?(reading: Reading): void;

  /** A friendly tick at a point of the level's space. */
  showRightSprite(_position: Point) {}

  /** A friendly cross with the lose sound. */
  showErrorSprite(_position: Point) {}
}

/** A level's base class with its nodes as typed fields: `class X extends level({ egg: Node })`. */
export function level<F extends Fields, Base extends ComponentClass<Level> = typeof Level>(
  fields: F,
  base: Base = Level as unknown as Base,
) {
  return bound(fields, base);
}

export type LevelOf<F extends Fields> = Level & Bound<F>;
