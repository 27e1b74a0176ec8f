import type { Node } from '../../engine/node.ts';
import type { Act } from './acts.ts';

interface Choosing {
  /** Shows whether an item is chosen; without it, its first child is the tick. */
  show?(item: Node, chosen: boolean): void;
  /** So many items make a question of which one is the answer. */
  perQuestion?: number;
}

/** Items that a tap chooses, and another one lets go: `for (const girl of girls.items) tap(girl, girls.toggle)`. */
export class Choice {
  private chosen = new Set<Node>();

  constructor(
    readonly items: Node[],
    private how: Choosing = {},
  ) {
    this.clear();
  }

  toggle: Act = ({ current: item }) => this.flip(item);

  flip(item: Node) {
    const { perQuestion } = this.how;
    if (!perQuestion) return this.set(item, !this.chosen.has(item));
    const question = Math.floor(this.items.indexOf(item) / perQuestion) * perQuestion;
    for (const other of this.items.slice(question, question + perQuestion)) this.set(other, other === item);
  }

  /** Whether these are chosen and no others, counted from 0. */
  is(...places: number[]) {
    return this.items.every((item, place) => this.chosen.has(item) === places.includes(place));
  }

  has(item: Node) {
    return this.chosen.has(item);
  }

  clear() {
    for (const item of this.items) this.set(item, false);
  }

  private set(item: Node, chosen: boolean) {
    const { show = ({ children: [tick] }: Node) => (tick.active = chosen) } = this.how;
    if (chosen) this.chosen.add(item);
    else this.chosen.delete(item);
    show(item, chosen);
  }
}
