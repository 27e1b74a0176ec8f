import { decoy, drag, inTurn, lasting, level, Node, overlap, right, solved, wrong } from '../../level/words.ts';

/** The sun is far too wide for a match, until a lens gathers it. */
export class LevelPell6_29 extends level({
  sun: Node,
  bmb: Node,
  match: Node,
  smoke: Node,
  fire: Node,
  ray: Node,
  megaloscope: Node,
  firecrackers: Node,
}) {
  openTouch() {
    const { sun, bmb, match, smoke, fire, ray, megaloscope, firecrackers } = this;
    decoy(match);
    const isFocused = () => overlap(megaloscope.children[0], ray);
    const burn = () => {
      fire.opacity = 255;
      right(fire, 1.5);
    };
    const ignite = lasting(1.5, burn);
    const look = () => {
      smoke.active = isFocused();
      ignite(smoke.active);
    };
    // Let go there, it burns by itself.
    const leave = () => {
      solved();
      this.after(1, burn);
    };
    drag([sun, bmb, megaloscope, firecrackers], isFocused, leave, { moved: look, miss: inTurn(look, wrong) });
  }
}
