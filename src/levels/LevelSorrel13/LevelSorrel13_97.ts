import { level, Node, right, tapDecoy, wipe } from '../../level/words.ts';

/** What shines in the light is a head without hair. */
export class LevelSorrel13_97 extends level({ bald: Node, hair: Node, boy: Node, stars: Node }) {
  openTouch() {
    const { bald, boy, stars } = this;
    wipe(this.hair, () => {
      right(boy);
      this.after(0.3, () => {
        bald.active = stars.active = true;
      });
    });
    tapDecoy(boy);
  }
}
