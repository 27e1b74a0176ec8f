import { between, display, level, Node, pan, press, puzzled, right, tap } from '../../level/words.ts';

/** However they scoop, the tub stays full; its plug is round the corner. */
export class LevelPell12_158 extends level({
  mainlayer: Node,
  bathtub: Node,
  water: Node,
  piston: Node,
  chain: Node,
  girl_1: Node,
  button_1: Node,
  button_2: Node,
}) {
  openTouch() {
    const { mainlayer, bathtub, water, piston, girl_1, button_1, button_2 } = this;
    pan(mainlayer, { within: between({ xMin: -160, xMax: 160 }) });
    // Three helpers, each with a picture upright and one bent over the rim.
    let helper = 0;
    let isBent = false;
    const show = () => display(girl_1, `girl_${2 * helper + (isBent ? 2 : 1)}`);
    const change = (step: number) => () => {
      helper = (helper + step + 3) % 3;
      isBent = false;
      show();
    };
    const drain = () => {
      water.active = false;
      display(piston, 'piston_out');
      display(girl_1, `glad_${helper + 1}`);
      right(bathtub, 1.5);
    };
    press(piston, drain);
    // Its chain will do, as soon as one sees where that leads.
    tap(this.chain, () => mainlayer.x < -60 && drain(), { shared: true });
    tap(button_1, change(-1));
    tap(button_2, change(1));
    tap(
      girl_1,
      () => {
        isBent = !isBent;
        show();
        puzzled(girl_1);
      },
      { shared: true },
    );
  }
}
