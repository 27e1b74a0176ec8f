import type { Point } from '../../engine/geometry.ts';
import { display, drag, goHome, type Node, OneFinger, overlap, settleAt } from '../../level/words.ts';

interface Merging {
  /** Only two who have equally many garments on. */
  alike?: boolean;
  /** Of two, the one with the higher rank stays; when both have the same, the one who was not dragged. */
  rank: (girl: Node, garments: number) => number;
  /** Where she stands from then on, if not where she has always stood. */
  place?: (garments: number) => Point | undefined;
}

/** Whoever is dragged onto another one becomes one with her, and that one wears one garment more: `girl1` to `girl3`. */
export function merge(girls: Node[], { alike, rank, place = () => undefined }: Merging) {
  const garments = new Map(girls.map(girl => [girl, 1]));
  const worn = (girl: Node) => garments.get(girl)!;
  const reach = (girl: Node) => girl.named('checkNode')!;
  const fits = (girl: Node, other: Node) =>
    other !== girl && other.active && (!alike || worn(other) === worn(girl)) && overlap(reach(girl), reach(other));
  const partner = (girl: Node) => girls.find(other => fits(girl, other));

  drag(
    girls,
    partner,
    ({ current: girl }, other) => {
      const [stays, goes] = rank(girl, worn(girl)) > rank(other, worn(other)) ? [girl, other] : [other, girl];
      goes.active = false;
      garments.set(stays, Math.min(3, worn(stays) + 1));
      display(stays, `girl${worn(stays)}`);
      const spot = place(worn(stays));
      if (spot) settleAt(stays, spot);
      goHome(stays, 0.1);
    },
    { guard: new OneFinger() },
  );
}
