import { moveTo, sequence, wait } from '../../engine/actions.ts';
import {
  decoy,
  display,
  drag,
  goHome,
  goTo,
  level,
  listen,
  Node,
  OneFinger,
  onto,
  overlap,
  press,
  pull,
  puzzled,
  right,
  settle,
  solved,
  type TouchEvent,
  tap,
  vanish,
  whollyInArea,
  wrongTap,
} from '../../level/words.ts';

/** What grows from which seeds. */
const harvest = [
  { seeds: ['yellow', 'blue'], plant: 'man_1' },
  { seeds: ['yellow', 'red'], plant: 'man_2' },
  { seeds: ['yellow', 'blue', 'green'], plant: 'man_3' },
  { seeds: ['black'], plant: 'tree' },
];

/** The black seed, water, and then light: its button lies under the watering can's. */
export class LevelPell12_151 extends level({
  tree: Node,
  earth: Node,
  bed: Node,
  water: Node,
  sun: Node,
  waterPos: Node,
  sunPos: Node,
  seeds: Node,
  button_1: Node,
  button_2: Node,
}) {
  /** In their order; one that was planted again is there twice. */
  private planted: Node[] = [];
  private hasWater = false;
  private isBusy = false;

  openTouch() {
    const { earth, bed, water, waterPos, seeds, button_1, button_2, tree } = this;
    settle(tree);
    decoy(earth);
    const plant = (event: TouchEvent) => {
      this.wet(false);
      this.planted.push(event.target);
      goTo(event.target, seeds.localPoint(bed.worldPoint()), 0.12);
    };
    const takeOut = (event: TouchEvent) => {
      this.planted = this.planted.filter(seed => seed !== event.target);
      wrongTap(event);
    };
    drag(seeds.children, onto(bed), plant, { guard: new OneFinger(), miss: takeOut });

    pull(button_2, { within: whollyInArea() });
    const pour = () => {
      if (this.isBusy) return;
      this.isBusy = true;
      this.visit(water, waterPos);
      this.after(0.9, () => {
        this.wet(true);
        this.isBusy = false;
      });
    };
    tap(button_2, pour);
    // Whoever carries the can to the bed waters it as well, and puts it down beside the light.
    const pourThere = () => {
      if (!overlap(button_2, earth)) return;
      pour();
      goTo(button_2, { x: -160, y: -346 }, 0.2);
    };
    listen(button_2, { release: pourThere });
    // Whoever wants to carry the sun there has touched it, too.
    press(button_1, event => {
      if (!this.hasWater) return puzzled(event);
      if (this.isBusy) return;
      this.isBusy = true;
      this.visit(this.sun, this.sunPos);
      const plant = this.sprout();
      if (plant === 'tree') solved();
      this.after(0.7, () => this.grow(event, plant));
    });
  }

  private visit(thing: Node, { x, y }: Node) {
    thing.run(sequence(moveTo(0.2, x, y), wait(0.5), moveTo(0.2, thing.x, thing.y)));
  }

  private wet(hasWater: boolean) {
    this.hasWater = hasWater;
    display(this.earth, hasWater ? 'earthWet' : 'earth');
  }

  /** What the seeds in the bed are going to be. */
  private sprout() {
    const cropOf = (planted: Node[]) =>
      harvest.find(({ seeds }) => seeds.length === planted.length && planted.every(({ name }) => seeds.includes(name)));
    const crop = cropOf(this.planted) ?? cropOf([...new Set(this.planted)]);
    return crop?.plant;
  }

  private grow(event: TouchEvent, plant?: string) {
    const { tree } = this;
    if (!plant) return this.startAnew(event);
    tree.active = true;
    display(tree, plant);
    if (plant === 'tree') {
      for (const seed of this.seeds.children) if (overlap(seed, this.bed)) vanish(seed);
      return right(tree, 1.5);
    }
    this.after(1, () => this.startAnew(event));
  }

  private startAnew(event: TouchEvent) {
    puzzled(event);
    this.tree.active = false;
    this.wet(false);
    this.isBusy = false;
    this.planted = [];
    for (const seed of this.seeds.children) goHome(seed, 0.12);
  }
}
