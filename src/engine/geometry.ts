export interface Point {
  x: number;
  y: number;
}

export const NO_WAY: Point = { x: 0, y: 0 };

/** An upright rectangle by its lower left corner. */
export interface Box extends Point {
  width: number;
  height: number;
}

/** All around a point, and the point itself. */
export const sides: Point[] = [-1, 0, 1].flatMap(x => [-1, 0, 1].map(y => ({ x, y })));

export const distance = (a: Point, b: Point) => Math.hypot(a.x - b.x, a.y - b.y);
export const minus = (a: Point, b: Point): Point => ({ x: a.x - b.x, y: a.y - b.y });
export const samePoint = (a: Point, b: Point) => a.x === b.x && a.y === b.y;
export const centre = (box: Box): Point => ({ x: box.x + box.width / 2, y: box.y + box.height / 2 });

/** Boxes that only touch do meet. */
export const meet = (a: Box, b: Box) =>
  a.x <= b.x + b.width && b.x <= a.x + a.width && a.y <= b.y + b.height && b.y <= a.y + a.height;

/** What lies in both of two boxes that meet. */
export function common(a: Box, b: Box): Box {
  const [x, y] = [Math.max(a.x, b.x), Math.max(a.y, b.y)];
  return {
    x,
    y,
    width: Math.min(a.x + a.width, b.x + b.width) - x,
    height: Math.min(a.y + a.height, b.y + b.height) - y,
  };
}

export const holds = (box: Box, { x, y }: Point) =>
  x >= box.x && x <= box.x + box.width && y >= box.y && y <= box.y + box.height;

/** The smallest box around all the points. */
export function boxAround(points: Point[]): Box {
  const xs = points.map(point => point.x);
  const ys = points.map(point => point.y);
  const x = Math.min(...xs);
  const y = Math.min(...ys);
  return { x, y, width: Math.max(...xs) - x, height: Math.max(...ys) - y };
}

/** In square pixels. */
export const sizeOf = ({ width, height }: Pick<Box, 'width' | 'height'>) => width * height;

export const corners = ({ x, y, width, height }: Box): Point[] => [
  { x, y },
  { x: x + width, y },
  { x, y: y + height },
  { x: x + width, y: y + height },
];

/** The box with so much more on every side. */
export const widened = ({ x, y, width, height }: Box, by: number): Box => ({
  x: x - by,
  y: y - by,
  width: width + 2 * by,
  height: height + 2 * by,
});

/** Carries (x, y) to (a·x + c·y + x0, b·x + d·y + y0). */
export interface Transform {
  a: number;
  b: number;
  c: number;
  d: number;
  x: number;
  y: number;
}

export const carry = (by: Transform, { x, y }: Point): Point => ({
  x: by.a * x + by.c * y + by.x,
  y: by.b * x + by.d * y + by.y,
});

/** The smallest upright box around what becomes of this one. */
export function boxOf({ x, y, width, height }: Box, by: Transform): Box {
  const middle = carry(by, { x: x + width / 2, y: y + height / 2 });
  const across = Math.abs(by.a * width) + Math.abs(by.c * height);
  const down = Math.abs(by.b * width) + Math.abs(by.d * height);
  return { x: middle.x - across / 2, y: middle.y - down / 2, width: across, height: down };
}

/** So many times as large, and turned by so many radians to the left, about a point, which itself goes this way. */
export function swayed({ x, y }: Point, scale: number, turn = 0, way: Point = { x: 0, y: 0 }): Transform {
  const [a, b] = [scale * Math.cos(turn), scale * Math.sin(turn)];
  return { a, b, c: -b, d: a, x: x + way.x - a * x + b * y, y: y + way.y - b * x - a * y };
}

/** First `inner`, then `outer`. */
export const join = (outer: Transform, inner: Transform): Transform => ({
  a: outer.a * inner.a + outer.c * inner.b,
  b: outer.b * inner.a + outer.d * inner.b,
  c: outer.a * inner.c + outer.c * inner.d,
  d: outer.b * inner.c + outer.d * inner.d,
  ...carry(outer, inner),
});

/** The way back; a transform that flattens has none, and its points come out as not a number. */
export function inverse({ a, b, c, d, x, y }: Transform): Transform {
  const size = a * d - b * c;
  return {
    a: d / size,
    b: -b / size,
    c: -c / size,
    d: a / size,
    x: (c * y - d * x) / size,
    y: (b * x - a * y) / size,
  };
}
