import { everybody } from '../../core/recruits.ts';
import { mirror, moveTo, sequence, together } from '../../engine/actions.ts';
import { bound } from '../../engine/bind.ts';
import { Component } from '../../engine/component.ts';
import { Node } from '../../engine/node.ts';
import { Pastime } from '../../engine/pastimes.ts';
import { AREA } from '../../engine/scenes.ts';
import { companion, wifeManager } from './wifeManager.ts';

/** Places in rows, counted from the middle of the ground; whoever finds none left joins the last. */
interface Rows {
  top: number;
  step: number;
  width: number;
  rows: number;
}

const ridge: Rows = { top: 20, step: 96, width: 60, rows: 3 };
const yard: Rows = { top: -260, step: 96, width: 120, rows: 1 };

function standIn({ top, step, width, rows }: Rows) {
  return ({ node }: wifeManager, slot: number, ground: number) => {
    const columns = Math.floor(ground / width);
    const place = Math.min(slot, rows * columns - 1);
    node.moveTo((width - ground) / 2 + (place % columns) * width, top - Math.floor(place / columns) * step);
  };
}

/** Well beyond the edge of the screen, which is never wider than the play area is high. */
const AWAY = AREA.height / 2 + 130;
const AIR = -120;

/** Dragons fly over the hub, and back the next time. Whoever has just won one sees it before anybody else moves. */
function fly(dragon: wifeManager, _slot: number, _ground: number, isNew: boolean) {
  const { node } = dragon;
  const cross = () => {
    const seconds = 3 + 3 * Math.random();
    return sequence(together(moveTo(seconds, -node.x, AIR), dragon.beat(seconds)), mirror());
  };
  node.moveTo(AWAY, AIR);
  node.attach(new Pastime(cross, isNew));
}

/** Who can be seen on the hub, and what they do there. */
const groups = [
  { has: (id: number) => id <= 12 || id === 26, depth: 3, settle: standIn(ridge) },
  { has: (id: number) => id === 52 || id === 53, depth: 4, settle: standIn(yard) },
  { has: (id: number) => id >= 54, depth: 4, settle: fly },
];

/** Lays out the companions who live on the hub. */
export class StartSceneGrowSystemStyle extends bound({ wifeLayer: Node }, Component) {
  /** Who was at home when it was laid out last. */
  private known = everybody();

  refreshWifeImp() {
    const { wifeLayer, known } = this;
    this.known = everybody();
    const slots = groups.map(() => 0);
    wifeLayer.clear();
    for (const [place, id] of this.known.entries()) {
      const group = groups.findIndex(({ has }) => has(id));
      if (group < 0) continue;
      const { depth, settle } = groups[group];
      const figure = wifeLayer.add(companion(`wife_${place}`, { scale: 0.9, depth })({})).get(wifeManager)!;
      figure.init(id, true, true, true, false);
      figure.openTouch();
      settle(figure, slots[group]++, wifeLayer.width, !known.includes(id));
    }
  }
}
