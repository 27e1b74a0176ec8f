import { display, drag, encloses, inArea, level, Node, nothing, right } from '../../level/words.ts';

/** Whoever meets her eyes turns to stone, so both of them get a shell. */
export class LevelSorrel17_51 extends level({
  conch2: Node,
  conch3: Node,
  eyeNode1: Node,
  eyeNode2: Node,
  mermaid: Node,
  shell: Node,
}) {
  openTouch() {
    const covers = [this.conch2, this.conch3, this.shell];
    const isCovered = (eye: Node) => covers.some(cover => encloses(cover.worldBox, eye.worldBox));
    drag(
      covers,
      () => isCovered(this.eyeNode1) && isCovered(this.eyeNode2),
      () => {
        display(this.mermaid, 'blind');
        right(this.mermaid);
      },
      { within: inArea, back: 'never', miss: nothing },
    );
  }
}
