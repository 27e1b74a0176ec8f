import {
  decoy,
  display,
  exactly,
  goTo,
  level,
  lost,
  Node,
  overlap,
  progress,
  right,
  wield,
  wrong,
} from '../../level/words.ts';

/** Rock beats scissors, unless somebody has wrapped him up before. */
export class LevelPell8_78 extends level({ cloth: Node, scissors: Node, stone: Node, trophy: Node }) {
  openTouch() {
    const { cloth, scissors, stone, trophy } = this;
    const meet = (a: Node, b: Node) => a.active && b.active && overlap(a.children[0], b.children[0]);
    decoy(trophy);
    wield(
      [cloth, scissors, stone],
      event => {
        if (meet(cloth, scissors)) {
          cloth.active = false;
          if (stone.active) return event.current === cloth && wrong(event);
          display(scissors, 'champion');
          goTo(trophy, { x: scissors.x, y: scissors.y + 166 }, 0.4);
          right(event, 1.55);
        } else if (meet(cloth, stone)) {
          stone.active = false;
          display(cloth, 'wrapping');
          progress(event);
        } else if (exactly(meet)(scissors, stone)) {
          scissors.active = false;
          display(stone, 'winner');
          lost(event);
        }
      },
      { miss: event => event.current.active && wrong(event) },
    );
  }
}
