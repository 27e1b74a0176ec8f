import { click } from '../../core/AudioManager.ts';
import { distance } from '../../engine/geometry.ts';
import { Label } from '../../engine/label.ts';
import type { Node } from '../../engine/node.ts';
import type { TouchEvent } from '../../engine/touches.ts';
import { right, wrong } from '../mechanics/acts.ts';
import { encloses, resized } from '../mechanics/boxes.ts';
import { oneStroke, type Tracing } from './oneStroke.ts';
import { WriteLines } from './WriteLines.ts';

declare module '../../engine/node.ts' {
  interface NodeState {
    /** The box of a piece, and its size in there. */
    startParent?: Node;
    minScale?: number;
  }
}

/** Seconds for which a wrong word can be read. */
const READING = 1.2;

const labelIn = (node: Node) => node.find('Label')!.get(Label)!;

/** Puzzles with words and characters. Their nodes and texts are members of the level. */
export class WriteWords extends WriteLines {
  // A character that is put together: pieces out of their boxes into a frame, then the button.

  /** Each of its children is a box with one piece, whose child "node" is where the pieces meet. */
  declare boxLayer: Node;
  declare frame: Node;
  declare bt: Node;
  /** How far apart two pieces may lie. */
  declare maxDis: number;
  /** A piece has to lie in a square of this size in the middle of the frame. */
  declare maxFrameWidth: number;
  declare boxNodeArr: Node[];
  declare textNodeArr: Node[];

  makeUpText_initData() {
    this.boxNodeArr = [...this.boxLayer.children];
    this.textNodeArr = this.boxNodeArr.map(box => box.children[0]);
    for (const piece of this.textNodeArr) piece.state.startParent = piece.parent;
  }

  /** How large each piece is in its box; in the frame they have their full size. */
  makeUpText_ChangeSize(scales: number[] = []) {
    for (const [index, piece] of this.textNodeArr.entries()) piece.scale = piece.state.minScale = scales[index] ?? 1;
  }

  makeUpTextEvent() {
    const { frame, textNodeArr: pieces } = this;
    for (const piece of pieces)
      this.clickTarget({
        elementNode: piece,
        singlePoint: true,
        limitedRange: 'default',
        endType: 'userCallback',
        startCallback() {
          piece.stop();
          frame.adopt(piece);
          piece.scale = 1;
        },
        endCallback: () => {
          click();
          if (encloses(resized(frame.worldBox, this.maxFrameWidth, this.maxFrameWidth), piece.worldBox)) return;
          piece.state.startParent!.adopt(piece);
          piece.scale = piece.state.minScale ?? 1;
          this.moveTargetTo(piece);
        },
      });
    this.clickTarget({
      elementNode: this.bt,
      singlePoint: true,
      endType: 'userCallback',
      endCallback: event => this.judgeCharacter(event),
    });
  }

  private judgeCharacter(event: TouchEvent) {
    const { frame, maxDis, textNodeArr: pieces } = this;
    const joints = pieces.map(piece => this.convertToNodeAR(piece.find('node')!, frame));
    click();
    if (pieces.length < 2) console.log('个数不足');
    if (pieces.length < 2 || joints.some(one => joints.some(other => distance(one, other) > maxDis)))
      return wrong(event);
    for (const [index, piece] of pieces.entries())
      this.moveTargetTo(piece, { x: piece.x - joints[index].x, y: piece.y - joints[index].y });
    right(frame, 2);
  }

  // A word that is spelt with keys; slots and keys have a child "Label".

  declare answerArr: Node[];
  declare inputBoxArr: Node[];
  /** What stands on the keys. */
  declare btText: string[];
  declare rightText: string[];
  declare targetText: string[];
  /** The marks stand at its height. */
  declare answerLayer: Node;
  declare clearBt: Node;
  declare isCanTouch: boolean;

  Tessaly_ready() {
    for (const [index, key] of this.inputBoxArr.entries()) labelIn(key).text = this.btText[index];
    this.isCanTouch = true;
  }

  Tessaly_clickInputBox() {
    const press = (elementNode: Node, endCallback: () => void) =>
      this.clickTarget({ elementNode, endType: 'userCallback', endCallback: () => this.isCanTouch && endCallback() });
    for (const key of this.inputBoxArr) press(key, () => this.typeLetter(labelIn(key).text));
    press(this.clearBt, () => this.spellOut(this.targetText.slice(0, -1)));
  }

  private spellOut(texts: string[]) {
    this.targetText = texts;
    for (const [index, slot] of this.answerArr.entries()) labelIn(slot).text = texts[index] ?? '';
  }

  private typeLetter(text: string) {
    const { rightText, targetText, answerLayer, answerArr } = this;
    if (targetText.length >= answerArr.length) return;
    click();
    this.spellOut([...targetText, text]);
    const place = { x: 0, y: answerLayer.y };
    if (rightText.every((letter, index) => letter === this.targetText[index])) return right(place, 1.8);
    if (this.targetText.length !== rightText.length) return;
    wrong(place, 1.8);
    this.isCanTouch = false;
    this.after(READING, () => {
      this.spellOut([]);
      this.isCanTouch = true;
    });
  }

  /** Parts that hide in a character are traced. */
  oneStroke(tracing: Tracing) {
    oneStroke(this, tracing);
  }
}
