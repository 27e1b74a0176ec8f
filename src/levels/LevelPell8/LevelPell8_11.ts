import { display, drag, goHome, inTurn, level, Node, overlap, right, type TouchEvent } from '../../level/words.ts';

/** Only the last sun is real: paper ones burn when they meet it. */
export class LevelPell8_11 extends level({ suns: Node }) {
  openTouch() {
    const papers = this.suns.children.slice(0, -1);
    const reallySun = this.suns.children.slice(-1)[0];
    const left = new Set(papers);
    /** Sets fire to what the real one touches, and tells whether anything was left to burn. */
    const burn = (event: TouchEvent) => {
      const burning = [...left].filter(sun => overlap(sun, reallySun));
      for (const sun of burning) {
        display(sun, 'sun2');
        left.delete(sun);
      }
      if (burning.length && !left.size) {
        goHome(reallySun, 0);
        right(event, 2);
      }
      return burning.length > 0;
    };

    let hasBurnt = false;
    const home = ({ current }: TouchEvent) => goHome(current, 0);
    // One sweep over several burns them all.
    drag(reallySun, () => hasBurnt, home, {
      start: () => (hasBurnt = false),
      moved: event => (hasBurnt = burn(event) || hasBurnt),
    });
    drag(papers, sun => left.has(sun) && overlap(sun, reallySun), inTurn(burn, home));
  }
}
