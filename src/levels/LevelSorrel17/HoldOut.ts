import { Label } from '../../engine/label.ts';
import {
  animate,
  boxesMeet,
  click,
  display,
  eachFrame,
  goHome,
  level,
  listen,
  Node,
  OneFinger,
  right,
  scaled,
  settle,
  wrong,
} from '../../level/words.ts';

/** Seconds to hold out. */
const ALL_TIME = 8;

/** How fast everything comes towards the bird, in pixels a second. */
const PACE = 100;

/** A bird sinks unless one taps, and tubes come towards it. What it can hold on to meanwhile, each level says for itself. */
export class HoldOut extends level({ bird: Node, mainLayer: Node, tubeArr: [Node], timeLabel: Label }) {
  /** Pixels that a tap lifts the bird, and that it sinks in a second. */
  lift = 55;
  fall = 130;
  minBirdY = 0;
  maxBirdY = 0;

  isTubeCanMove = true;
  isBirdCanDrop = true;
  protected finger = new OneFinger();
  private timeCount = 0;
  private isFail = false;
  /** Ends the flight; there is none before the first tap. */
  private land?: () => void;

  openTouch() {
    const { bird, mainLayer } = this;
    settle(bird, mainLayer);
    this.minBirdY = bird.y - 170;
    this.maxBirdY = this.ceiling;
    // Not while a finger moves something else.
    listen(this.node, this.finger.only({ start: () => this.finger.touch!.isAtWork || this.flap() }));
  }

  /** How high the bird rises where nothing is above it. */
  protected get ceiling() {
    return this.bird.state.startPos!.y + 180;
  }

  private flap() {
    const { bird } = this;
    if (this.isFail) return;
    click();
    this.land ??= this.takeOff();
    bird.y = Math.min(bird.y + this.lift, this.maxBirdY);
  }

  private takeOff() {
    this.beatWings();
    const land = eachFrame(seconds => this.fly(seconds));
    this.every(1, this.timeFun);
    return () => {
      land();
      this.cancel(this.timeFun);
    };
  }

  private beatWings = () => animate(this.bird, ['bird1', 'bird2'], 0.2, { wrapMode: 'loop' });

  private timeFun = () => {
    this.timeLabel.text = `${++this.timeCount}`;
    if (this.timeCount < ALL_TIME) return;
    this.land?.();
    click();
    right(this.node);
    display(this.bird, 'cheers');
  };

  private fly(seconds: number) {
    const { bird, mainLayer, tubeArr } = this;
    this.lookAround();
    if (this.isTubeCanMove && tubeArr.some(tube => this.meets(tube))) this.crash();
    if (this.isFail) return;
    if (this.isBirdCanDrop) bird.y = Math.max(bird.y - this.fall * seconds, this.minBirdY);
    if (this.isTubeCanMove) mainLayer.x -= PACE * seconds;
  }

  /** In every frame, before the bird can hit anything. */
  protected lookAround() {}

  /** Feathers don't count. */
  protected meets = (thing: Node) => boxesMeet(scaled(this.bird.worldBox, 0.8), thing);

  /** While the bird sits somewhere, it neither sinks nor does anything come nearer. */
  protected rest(isResting: boolean) {
    if (isResting === !this.isBirdCanDrop) return;
    this.isBirdCanDrop = this.isTubeCanMove = !isResting;
    if (isResting) display(this.bird, 'bird_stand');
    else this.beatWings();
  }

  protected crash() {
    this.isFail = true;
    this.land?.();
    click();
    wrong(this.bird);
    this.after(0.5, () => this.resetGame());
  }

  protected resetGame() {
    this.isFail = false;
    this.isTubeCanMove = this.isBirdCanDrop = true;
    this.land = undefined;
    this.maxBirdY = this.ceiling;
    this.timeCount = 0;
    this.timeLabel.text = '0';
    goHome(this.mainLayer, 0);
    goHome(this.bird, 0);
    display(this.bird, 'bird2');
  }
}
