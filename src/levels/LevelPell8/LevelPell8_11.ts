import { display, drag, goHome, level, Node, overlap, right } from '../../level/words.ts';

/** Only the last sun is real: paper ones burn when they meet it. */
export class LevelPell8_11 extends level({ suns: Node }) {
  openTouch() {
    const suns = this.suns.children;
    const reallySun = suns.at(-1)!;
    let paper = suns.slice(0, -1);
    const burns = (sun: Node) => overlap(sun, reallySun);
    for (const sun of suns)
      drag(
        sun,
        () => paper.some(burns),
        event => {
          for (const burnt of paper.filter(burns)) display(burnt, 'sun2');
          paper = paper.filter(sun => !burns(sun));
          goHome(sun, 0);
          if (!paper.length) right(event, 2);
        },
      );
  }
}
