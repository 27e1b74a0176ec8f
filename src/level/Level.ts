import { AccelerometerUtil } from '../core/AccelerometerUtil.ts';
import { GameConfig } from '../core/GameConfig.ts';
import { LevelOrderManager } from '../core/LevelOrderManager.ts';
import { OnlineConfig } from '../core/OnlineConfig.ts';
import { ProductConfig } from '../core/ProductConfig.ts';
import { type Action, call, fadeOut, wait } from '../engine/actions.ts';
import { bound, type Fields } from '../engine/bind.ts';
import { Button } from '../engine/button.ts';
import type { ComponentClass } from '../engine/component.ts';
import { events } from '../engine/events.ts';
import type { Point } from '../engine/geometry.ts';
import type { Reading } from '../engine/motion.ts';
import type { Node } from '../engine/node.ts';
import { Sprite } from '../engine/sprite.ts';
import { hasTime } from '../engine/timers.ts';
import { Analytics } from '../utils/Analytics.ts';
import { VideoRecorderButton } from '../utils/VideoRecorderButton.ts';
import { offerHelp } from './help.ts';
import { LevelPlayedResultType } from './LevelPlayedResultType.ts';
import { mark } from './marks.ts';
import { offerPanel, panelOn } from './panels/addPanel.ts';
import { DECIDED, nowPlaying } from './played.ts';
import { ResRequirer } from './ResRequirer.ts';
import { revealResult, showLoss, showWin } from './result.ts';
import { beginVisit, stageOf } from './visit.ts';

/** Seconds from the last answer to the result: time to enjoy the solution. */
const TO_THE_RESULT = 1.15;

/**
 * How a visit stands. A script may keep the level closed while it plays an answer out; with the right move it is
 * solved, and it is won when `win` tells so.
 */
type Standing = 'open' | 'closed' | 'solved' | 'won' | 'lost';

/** The base of every level script: counts wrong moves, ends the visit in a win or a loss, and shows the marks. */
export class Level extends ResRequirer {
  static readonly EventOverGame = 'Level.EventOverGame';
  static readonly EventPlayGame = 'Level.EventPlayGame';
  /** Wrong moves since the level was begun. The next visit still finds it, until it has begun itself. */
  static continuousLoseTimes = 0;
  static InPlaying = false;

  /** Its number in the chapter that is played; −1 when the chapter doesn't have it. */
  levelIndex = 0;
  /** A level that first asks for names films only what comes after. */
  shouldDelayAutoStartRecord = false;
  /** A level of one chance sets it to false. */
  hasMoreOpportunitiesPlay = true;
  loseTime = 0;
  winTime = 0;
  /** The player has watched a video instead of solving it. */
  isSkipped = false;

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

  private standing: Standing = 'open';
  private stopReading = () => {};
  /** Those of the puzzle itself; they sleep until it is ready. */
  private puzzleButtons: Button[] = [];
  private unveil = () => {};

  /** Set while the level takes no more input. A script opens and closes it, as long as nothing is decided. */
  get gameOver() {
    return this.standing !== 'open';
  }
  set gameOver(isOver: boolean) {
    if (this.isUndecided) this.become(isOver ? 'closed' : 'open');
  }

  /** It can still be won, or lost. */
  get isUndecided() {
    return this.standing === 'open' || this.standing === 'closed';
  }

  /** The right move is made. */
  get isAnswered() {
    return this.standing === 'solved' || this.standing === 'won';
  }

  get playedResultType() {
    if (this.standing === 'won') return LevelPlayedResultType.Win;
    return this.standing === 'lost' ? LevelPlayedResultType.Lose : LevelPlayedResultType.Playing;
  }

  private become(standing: Standing) {
    // What it said about the last mistake isn't true any more.
    if (!this.gameOver && standing !== 'open') panelOn(this.node, 'levels/LevelPlayedResultLabel')?.leave();
    const isNews = this.isUndecided;
    this.standing = standing;
    if (isNews && !this.isUndecided) this.node.emit(DECIDED);
  }

  start() {
    this.puzzleButtons = this.node.getAllBelow(Button).filter(button => button.enabled);
    this.wakeButtons(false);
    this.veil();
    nowPlaying(this);
    beginVisit(this, Level.continuousLoseTimes);
    Level.continuousLoseTimes = 0;
    super.start();
  }

  /** Whoever cares hears that it is played from now on. */
  announceStart() {
    events.emit(Level.EventPlayGame, this.levelIndex);
    Level.InPlaying = true;
  }

  /** … and that it is left, and how it went. */
  announceEnd() {
    const { levelIndex, loseTime, winTime } = this;
    Level.InPlaying = false;
    events.emit(Level.EventOverGame, { levelIndex, ...(loseTime && { loseTime }), ...(winTime && { winTime }) });
  }

  /** The script, or something in the picture; panels, and all that belongs to them, stand in front of that. */
  isOfPuzzle(node: Node): boolean {
    const { parent } = node;
    if (parent === this.node) return node.depth < this.resultIconSpriteLocalZOrder;
    return node === this.node || (parent !== undefined && this.isOfPuzzle(parent));
  }

  /** The words of the question are there from the start, but all pictures come at once: the first one could be the answer. */
  private veil() {
    const things = this.node.children.filter(node => this.isOfPuzzle(node) && node.name !== 'background');
    const veiled = things.flatMap(thing =>
      thing.name === 'title' ? thing.getAllBelow(Sprite).map(({ node }) => node) : thing,
    );
    const looks = new Map(veiled.map(thing => [thing, thing.opacity]));
    for (const thing of looks.keys()) thing.opacity = 0;
    this.unveil = () => {
      for (const [thing, opacity] of looks) thing.opacity = opacity;
      looks.clear();
    };
    // Who skips the level sees behind the result what there is of it.
    this.node.once(DECIDED, this.unveil);
  }

  onReady() {
    this.unveil();
    this.wakeButtons(true);
    this.openTouch?.();
  }

  private wakeButtons(awake: boolean) {
    for (const button of this.puzzleButtons) button.enabled = awake;
  }

  /** Wires the level's input; called once, when all its pictures are there. */
  openTouch?(): void;

  /** Films this visit from the first frame on that has all its pictures, and the button for it. */
  startRecord() {
    const { node, onAllUsefulResDownloadedStartFunction: picturesCame } = this;
    const begin = () => {
      const recorder = this.isAllUsefulResHasData() && node.getBelow(VideoRecorderButton);
      if (!recorder) return;
      node.off('childAdded', begin);
      node.off(picturesCame, begin);
      recorder.after(0, recorder.startRecord);
    };
    node.on('childAdded', begin);
    node.on(picturesCame, begin);
    begin();
  }

  addLevelHelp() {
    const hasKey = GameConfig.HasVirtualCoinkey && GameConfig.Instance.getVirtualCoinkey() > 0;
    offerPanel(this, 'levels/LevelHelp', this.helpNodeLocalZOrder, help => {
      help.levelIndex = this.levelIndex;
      help.helpType = hasKey ? 'HelpByKey' : 'HelpByShare';
    });
  }

  /** The first answer counts: calls back unless the level takes no more input, which from then on it doesn't. */
  callResult(result: () => void) {
    if (this.gameOver) return;
    this.gameOver = true;
    result();
  }

  /** That was wrong. Where it ends the level, the result comes after so many seconds. */
  lose(delay?: number, more?: boolean) {
    if (!this.isUndecided) return;
    this.loseTime++;
    Level.continuousLoseTimes++;
    if (more !== undefined) {
      console.warn('lose: hasMoreOpportunitiesPlay is a field of the level, to be set before it begins');
      this.hasMoreOpportunitiesPlay = more;
    }
    if (this.hasMoreOpportunitiesPlay) {
      this.become('open');
      offerHelp(this);
    } else {
      this.become('lost');
      showLoss(this, delay || TO_THE_RESULT);
    }
    this.onLose?.();
  }

  /** Called at the end of every wrong move. */
  onLose?(): void;

  /** Nobody passes it, while the game is looked over. */
  private get isImpassable() {
    return OnlineConfig.Instance.noPass && this.levelIndex >= ProductConfig.LevelNoPassForReviewer;
  }

  /** The right move is made: whoever leaves before `win` has told the end of it has won all the same. */
  settleWin() {
    if (!this.isUndecided) return;
    if (this.isImpassable) return this.become('closed');
    this.become('solved');
    this.onWin();
  }

  /** That was right. The result comes after so many seconds. */
  win(delay?: number) {
    const { audioManager } = this;
    if (this.isImpassable) return this.lose(delay);
    if (this.playedResultType !== LevelPlayedResultType.Playing) return;
    this.settleWin();
    this.become('won');
    this.winTime++;
    Level.continuousLoseTimes = 0;
    audioManager.Instance.playEffectWX(audioManager.AudioName.win);
    showWin(this, delay || TO_THE_RESULT);
  }

  /** Remembers what the player has reached with it, and tells the ad kit. */
  onWin() {
    LevelOrderManager.winCurrentGameLevel(this.levelIndex);
    const stage = stageOf(this);
    if (stage) Analytics.levelSuccess(stage, { failFrequency: this.loseTime });
  }

  loseCallFunc(delay?: number): Action {
    return call(() => this.lose(delay));
  }

  winCallFunc(delay?: number): Action {
    return call(() => this.win(delay));
  }

  /** Gets a result screen ready, and shows it after so many seconds. */
  setResultNode(node: Node, type: LevelPlayedResultType, delay: number) {
    revealResult(this, node, type, delay);
  }

  /** A friendly tick, at a point of its parent's space; without a parent, of the level's. It goes when the result usually comes. */
  showRightSprite(position: Point, scale?: number, parent = this.node) {
    mark('right', { on: parent, position, scale, depth: this.resultIconSpriteLocalZOrder }, wait(1), fadeOut(0.08));
  }

  /** A puzzled face with its sound: that did nothing; it calls back after so many seconds, and goes. */
  showErrorSprite(position: Point, scale?: number, parent = this.node, duration = 0, callback = () => {}) {
    this.audioManager.Instance.playEffectWX(this.audioManager.AudioName.lose);
    const tell = call(() => callback.call(this));
    mark(
      'wrong',
      { on: parent, position, scale, depth: this.resultIconSpriteLocalZOrder },
      wait(duration || 0.08),
      tell,
      wait(0.7),
      fadeOut(0.1),
    );
  }

  /** Switches the readings of how the phone lies on or off. */
  setAccelerometerEnabled(on: boolean) {
    this.stopReading();
    if (!on) return;
    const feel = (reading: Reading) => {
      // What the phone does while somebody reads a tip on it is no move.
      if (hasTime(this.node)) this.onAccelerometerChange?.(reading);
    };
    this.stopReading = AccelerometerUtil.listen(feel);
    this.untilGone(this.stopReading);
  }

  /** Hears of each reading while they are on. */
  onAccelerometerChange?(reading: Reading): void;
}

/** A level's base class with its nodes as typed fields: `class X extends level({ egg: Node })`. */
export function level<F extends Fields, Base extends ComponentClass<Level> = typeof Level>(
  fields: F,
  base: Base = Level as unknown as Base,
) {
  return bound(fields, base);
}
