import { display, drag, goTo, inArea, isHidden, level, Node, nothing, onto, right } from '../../level/words.ts';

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
    const eyes = [this.eyeNode1, this.eyeNode2];
    drag(
      covers,
      () => eyes.every(eye => isHidden(eye, ...covers)),
      () => {
        display(this.mermaid, 'blind');
        right(this.mermaid);
        for (const eye of eyes) {
          const cover = onto(...covers)(eye);
          if (cover) goTo(cover, eye);
        }
      },
      { within: inArea, back: 'never', miss: nothing },
    );
  }
}
