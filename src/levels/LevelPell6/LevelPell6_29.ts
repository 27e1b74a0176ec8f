import { decoy, drag, inTurn, lasting, level, Node, nothing, overlap, right, wrong } from '../../level/words.ts';

/** The sun is far too wide for a match, until a lens gathers it. */
export class LevelPell6_29 extends level({
  sun: Node,
  bmb: Node,
  match: Node,
  smoke: Node,
  fire: Node,
  megaloscope: Node,
  firecrackers: Node,
}) {
  openTouch() {
    const { sun, bmb, match, smoke, fire, megaloscope, firecrackers } = this;
    decoy(match);
    const isFocused = () => overlap(megaloscope.children[0], fire.children[0]);
    const ignite = lasting(1.5, () => {
      fire.opacity = 255;
      right(fire, 1.5);
    });
    const look = () => {
      smoke.active = isFocused();
      ignite(smoke.active);
    };
    drag([sun, bmb, megaloscope, firecrackers], isFocused, nothing, { moved: look, miss: inTurn(look, wrong) });
  }
}
