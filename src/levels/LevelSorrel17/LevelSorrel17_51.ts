import {
  display,
  drag,
  goTo,
  gripTogether,
  inArea,
  isHidden,
  level,
  Node,
  nothing,
  onto,
  right,
} from '../../level/words.ts';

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
    const { conch2, conch3, eyeNode1, eyeNode2, mermaid } = this;
    const covers = [conch2, conch3, this.shell];
    const eyes = [eyeNode1, eyeNode2];
    const blind = () => {
      display(mermaid, 'blind');
      right(mermaid);
    };
    drag(
      covers,
      () => eyes.every(eye => isHidden(eye, ...covers)),
      () => {
        blind();
        for (const eye of eyes) {
          const cover = onto(...covers)(eye);
          if (cover) goTo(cover, eye);
        }
      },
      { within: inArea, back: 'never', miss: nothing },
    );
    // Two fingers cover them as well, and shells take their place.
    gripTogether(eyes, () => {
      blind();
      goTo(conch2, eyeNode1);
      goTo(conch3, eyeNode2);
    });
  }
}
