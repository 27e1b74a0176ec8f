import { GameConfig } from '../../core/GameConfig.ts';
import { bound } from '../../engine/bind.ts';
import { Component } from '../../engine/component.ts';
import { Node } from '../../engine/node.ts';
import { companion, wifeManager } from './wifeManager.ts';

const { Instance: memory } = GameConfig;

/** Places in rows, counted from the middle of the ground; whoever finds none left joins the last. */
interface Rows {
  top: number;
  step: number;
  width: number;
  rows: number;
}

/** Who stands where on the hub; the others are in the pavilion. */
const groups: { has(id: number): boolean; depth: number; places: Rows }[] = [
  { has: id => id <= 12 || id === 26, depth: 3, places: { top: 20, step: 96, width: 60, rows: 3 } },
  { has: id => id === 52 || id === 53, depth: 4, places: { top: -260, step: 96, width: 120, rows: 1 } },
];

function placeIn({ top, step, width, rows }: Rows, slot: number, ground: number): [number, number] {
  const columns = Math.floor(ground / width);
  const last = rows * columns - 1;
  const place = Math.min(slot, last);
  return [(width - ground) / 2 + (place % columns) * width, top - Math.floor(place / columns) * step];
}

/** Lays out the companions. */
export class StartSceneGrowSystemStyle extends bound({ wifeLayer: Node }, Component) {
  static readonly WifeLayerOtherName = '藏宝阁';

  refreshWifeImp() {
    const { wifeLayer } = this;
    const all = [...memory.getWifeInfo().IDArray, ...memory.getEasterEggWifeInfo().IDArray];
    wifeLayer.clear();
    const slots = groups.map(() => 0);
    all.forEach((id, place) => {
      const group = groups.findIndex(({ has }) => has(id));
      if (group < 0) return;
      const { depth, places } = groups[group];
      const at = placeIn(places, slots[group]++, wifeLayer.width);
      const root = companion(`wife_${place}`, { scale: 0.9, at, depth, headLight: true })({});
      wifeLayer.add(root);
      const figure = root.get(wifeManager)!;
      figure.init(id);
      figure.openTouch();
    });
  }
}
