import { call, moveTo, place, sequence, wait } from '../../engine/actions.ts';
import {
  type Act,
  between,
  click,
  display,
  drag,
  inTurn,
  level,
  Node,
  pan,
  right,
  tap,
  wrong,
} from '../../level/words.ts';

/** Seconds that the light takes. */
const SWEEP = 3;

/**
 * Whom one touches is chosen, which costs a wrong move. Then a button lets the light pass over them, and what it has
 * passed stays seen: all that they carry in their pockets.
 */
export class Checkpoint extends level({
  mainLayer: Node,
  bt: Node,
  suspects: [Node],
  scanArr: [Node],
  masks: [Node],
  maskLayers: [Node],
  lights: [Node],
}) {
  private chosen?: Node;
  private isScanning = false;
  private scanned = new Set<Node>();

  openTouch() {
    pan(this.mainLayer, { within: between({ xMin: -420, xMax: 0 }) });
    tap(this.suspects, this.choose);
    drag(this.bt, () => true, this.press, { tap: inTurn(click, event => this.press(event)) });
  }

  /** Whom to touch once the light has begun to tell on them, where that is the answer. */
  protected get culprit(): Node | undefined {
    return undefined;
  }

  private choose: Act = event => {
    const { current: suspect } = event;
    if (suspect === this.culprit && this.scanned.has(suspect)) return right(event);
    if (!this.isScanning) this.light(suspect);
    wrong(event);
  };

  private light(chosen: Node) {
    this.chosen = chosen;
    for (const [index, suspect] of this.suspects.entries()) {
      display(this.scanArr[index], suspect === chosen ? 'chosen' : 'scan');
      this.maskLayers[index].active = suspect === chosen;
    }
  }

  private press: Act = event => {
    if (!this.chosen || this.isScanning) wrong(event);
    else this.scan(this.chosen);
  };

  /** The window rises with the light, and what one sees through it stays where it is. */
  protected scan(suspect: Node) {
    const index = this.suspects.indexOf(suspect);
    const light = this.lights[index];
    const { y } = light;
    const done = call(() => {
      this.isScanning = false;
    });
    this.isScanning = true;
    this.scanned.add(suspect);
    for (const part of [this.masks[index], this.maskLayers[index]]) part.run(moveTo(SWEEP, 0, 0));
    light.run(sequence(moveTo(SWEEP, 0, -y), wait(0.1), place(0, y), done));
  }
}
