import { sequence, turnBy } from '../../engine/actions.ts';
import { display, inTurn, level, Node, right, type TouchEvent, tap, wrong } from '../../level/words.ts';

/**
 * The lamp goes to sleep as soon as somebody has picked off all its rays; its switches are out of bounds.
 * Whoever taps the lamp itself, or pulls at it, sees how loose they sit.
 */
export class LevelSorrel17_75 extends level({
  plant: Node,
  btOpen: Node,
  btClose: Node,
  mainLayer: Node,
  glow: Node,
  lightArr: [Node],
  child: Node,
}) {
  openTouch() {
    const { btClose, btOpen, glow, lightArr, mainLayer, plant } = this;
    const shine = (shines: boolean) => () => {
      display(plant, shines ? 'plant0' : 'plant1');
      mainLayer.active = shines;
    };
    tap(btClose, inTurn(wrong, shine(false)));
    tap(btOpen, inTurn(wrong, shine(true)));
    const wobble = () => {
      for (const light of lightArr)
        if (!light.running()) light.run(sequence(turnBy(0.1, 24), turnBy(0.18, -48), turnBy(0.1, 24)));
    };
    tap(plant, wobble, { at: 'release' });
    const pick = ({ current }: TouchEvent) => {
      current.active = false;
      const left = lightArr.filter(light => light.active).length;
      glow.opacity = (255 * left) / lightArr.length;
      if (left) return;
      right(plant);
      display(plant, 'plant1');
      display(this.child, 'asleep');
    };
    tap(lightArr, pick, { at: 'release' });
  }
}
