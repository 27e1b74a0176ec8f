import { call, moveTo, place, sequence, wait } from '../../engine/actions.ts';
import { AREA } from '../../engine/scenes.ts';
import {
  type Act,
  anywhere,
  between,
  click,
  display,
  drag,
  halfRight,
  inTurn,
  level,
  Node,
  pan,
  press,
  progress,
  right,
  tap,
  wrong,
} from '../../level/words.ts';

/** Seconds that the light takes. */
const SWEEP = 3;

/**
 * Whom one touches is chosen, which costs a wrong move. Then a button lets the light pass over them, and what it has
 * passed stays seen: all that they carry in their pockets. Once it has begun to tell on the culprit, a touch on them,
 * or on what they carry, is the answer.
 */
export abstract class Checkpoint extends level({
  mainLayer: Node,
  bt: Node,
  suspects: [Node],
  scanArr: [Node],
  masks: [Node],
  maskLayers: [Node],
  lights: [Node],
  evidence: [Node],
}) {
  private chosen?: Node;
  private isScanning = false;
  private scanned = new Set<Node>();

  openTouch() {
    pan(this.mainLayer, { within: between({ xMin: -420, xMax: 0 }) });
    tap(this.suspects, this.choose);
    // Out of reach until the light has passed it; then it may also be pulled out of the pocket.
    press(this.evidence, this.solve);
    drag(this.bt, anywhere, this.press, { tap: inTurn(click, event => this.press(event)) });
  }

  protected abstract get culprit(): Node;
  /** Whoever was worried. */
  protected get relieved(): Node[] {
    return [];
  }

  private choose: Act = event => {
    const { current: suspect } = event;
    if (suspect === this.culprit && this.scanned.has(suspect)) return this.solve(event);
    if (!this.isScanning) this.light(suspect);
    if (!this.scanned.has(suspect)) progress(event);
    wrong(event);
  };

  private solve: Act = event => {
    for (const suspect of this.relieved) display(suspect, `${suspect.name}Glad`);
    right(event);
  };

  private light(chosen: Node) {
    this.chosen = chosen;
    for (const [index, suspect] of this.suspects.entries()) {
      display(this.scanArr[index], suspect === chosen ? 'chosen' : 'scan');
      this.maskLayers[index].active = suspect === chosen;
    }
  }

  private press: Act = event => {
    // The right button, only too early.
    if (!this.chosen) halfRight(event);
    else if (this.isScanning) wrong(event);
    else this.scan(this.chosen);
  };

  /** The window rises with the light, and what one sees through it stays where it is. */
  private scan(suspect: Node) {
    this.bringIntoSight(suspect.parent!);
    const index = this.suspects.indexOf(suspect);
    const light = this.lights[index];
    const { y } = light;
    const done = call(() => (this.isScanning = false));
    this.isScanning = true;
    this.scanned.add(suspect);
    for (const part of [this.masks[index], this.maskLayers[index]]) part.run(moveTo(SWEEP, 0, 0));
    light.run(sequence(moveTo(SWEEP, 0, -y), wait(0.1), place(0, y), done));
  }

  /** The button lies further than one can see from the first gate, and the last gate of all may lie beyond it. */
  private bringIntoSight(gate: Node) {
    const isBeyondTheEdge = gate.x > AREA.width / 2;
    this.mainLayer.run(moveTo(0.1, isBeyondTheEdge ? -gate.x : 0, 0));
  }
}
