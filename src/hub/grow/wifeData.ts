import { grow } from '../../core/grow.ts';

type Pair = readonly [x: number, y: number];

/** How a companion is put together. What is missing, nobody has: dogs and dragons are drawn in one piece. */
export interface Build {
  /** The point of the head's picture that sits on the neck, as parts of its width and height. */
  anchor?: Pair;
  neck?: Pair;
  headLight?: Pair;
  footLights?: { light1Pos: Pair; light2Pos: Pair };
  footAnimation?: { frameNum: number; frameInterval: number };
}

/** How high the neck is, from this id on: not all are drawn in the same size. */
const necks: [first: number, height: number][] = [
  [52, 84],
  [47, 217],
  [40, 167],
  [28, 217],
  [1, 84],
];
const neckOf = (id: number) => necks.find(([first]) => id >= first)![1];

/** What makes everybody as tall as the others. */
export const evenly = (id: number) => neckOf(1) / neckOf(id);

const beatsItsTail: Build = { footAnimation: { frameNum: 3, frameInterval: 0.15 } };

const own: Record<number, Build> = {
  1: { anchor: [0.4, 0.28], neck: [-2.2, 84.1] },
  28: { anchor: [0.4948473, 0.109098], neck: [-12.899, 216.999] },
  41: { anchor: [0.3779946, 0.0538312], neck: [10.1, 164.1] },
  47: { anchor: [0.4916956, 0.1812837], neck: [0.457, 224.6], headLight: [1.434, 243.772] },
  48: {
    anchor: [0.4218056, 0.107581],
    neck: [-2.263, 211.821],
    footLights: { light1Pos: [4.054, 34.427], light2Pos: [3.917, -38.326] },
  },
  49: {
    anchor: [0.5143189, 0.071745],
    neck: [-9.48, 217.53],
    footLights: { light1Pos: [-12.338, 14.393], light2Pos: [-8.225, 20.562] },
  },
  50: {
    anchor: [0.4950589, 0.2200095],
    neck: [2.2, 214.9],
    footLights: { light1Pos: [4.925, 30.51], light2Pos: [2.703, -32.255] },
  },
  51: { anchor: [0.3608936, 0.3620166], neck: [-7.718, 226.1], headLight: [1.954, 230.415] },
  52: {},
  53: {},
  54: beatsItsTail,
  55: beatsItsTail,
  56: beatsItsTail,
};

/** How each of them is built, in the order of their ids. */
export const WifeDataArr: Build[] = grow.wife.map(
  ({ id }) => own[id] ?? { anchor: [0.5, 0.25], neck: [0, neckOf(id)] },
);

/** They stand neither in the list nor among those whom a compensation may bring. */
export const NotAllowCompensateAndShowInWifeSystemList = [28, 29, 30, 31, 32, 33];
