import { Button } from '../../button.ts';
import type { Box } from '../../geometry.ts';
import { Label } from '../../label.ts';
import { fontOf } from '../../lines.ts';
import type { Node } from '../../node.ts';
import { remember } from '../../remember.ts';
import type { Insets, Sprite } from '../../sprite.ts';
import { isLost } from '../../textures.ts';
import { isWayOut } from '../../wayOut.ts';
import { type Context, DENSITY, newCanvas } from '../canvas.ts';
import type { Mark } from '../marks.ts';
import { tinted } from '../tint.ts';

export function spriteMarks(sprite: Sprite): Mark[] {
  const { node, texture, picture, place, slices, fill, fillStart, fillRange } = sprite;
  return [
    {
      of: sprite,
      place,
      look: [texture ?? isLost(picture), node.color, slices, fill, fillStart, fillRange],
      draw: context => paintSprite(sprite, context),
    },
  ];
}

export function paintSprite(sprite: Sprite, context: Context) {
  const { node, texture, slices, fill, place } = sprite;
  const { x: left, width, height } = place;
  const top = -place.y - height;
  const bitmap = texture?.bitmap as ImageBitmap | undefined;
  if (!bitmap) {
    if (isLost(sprite.picture)) paintPlaceholder(context, left, top, width, height, wordOn(node));
    return;
  }
  const whole = slices === undefined ? bitmap : sliced(sprite, bitmap, place, insetsOf(slices));
  const picture = tinted(whole, node.color);
  if (!fill) return context.drawImage(picture, left, top, width, height);

  const [from, to] = filledPart(sprite);
  if (from >= to) return;
  const lying = fill === 'left' || fill === 'right';
  const [x, y, across, down] = lying ? [from, 0, to - from, 1] : [0, from, 1, to - from];
  context.drawImage(
    picture,
    x * picture.width,
    y * picture.height,
    across * picture.width,
    down * picture.height,
    left + x * width,
    top + y * height,
    across * width,
    down * height,
  );
}

/** The shown part, counted from the left or from the top. */
function filledPart({ fill, fillStart, fillRange }: Sprite) {
  const ends = [fillStart, fillStart + fillRange].map(end => Math.min(1, Math.max(0, end))).sort((a, b) => a - b);
  return fill === 'right' || fill === 'down' ? ends : [1 - ends[1], 1 - ends[0]];
}

type Edges = Required<Insets>;
const insetsOf = (slices: Insets | number): Edges =>
  typeof slices === 'number'
    ? { top: slices, right: slices, bottom: slices, left: slices }
    : { top: 0, right: 0, bottom: 0, left: 0, ...slices };

/** The picture stretched to this size with its edges kept: put together once, so that no seam shows. */
function sliced(sprite: Sprite, bitmap: ImageBitmap, { width, height }: Box, { top, right, bottom, left }: Edges) {
  const looks = [bitmap, width, height, top, right, bottom, left];
  // Equal ones that are painted one after the other, as buttons in a row are, share it.
  return remember(sprite, looks, () => remember(bitmap, looks, stretch));

  function stretch() {
    const context = newCanvas(width * DENSITY, height * DENSITY);
    const { canvas } = context;
    // Edges that don't fit shrink in proportion.
    const scale = DENSITY * Math.min(1, width / (left + right), height / (top + bottom));
    for (const x of parts(bitmap.width, canvas.width, left, right, scale))
      for (const y of parts(bitmap.height, canvas.height, top, bottom, scale))
        context.drawImage(bitmap, x.start, y.start, x.size, y.size, x.place, y.place, x.room, y.room);
    return canvas;
  }
}

/** One side of a picture in three parts, and the place of each on a surface. */
function parts(length: number, room: number, first: number, last: number, scale: number) {
  const [head, tail] = [Math.floor(first * scale), Math.floor(last * scale)];
  return [
    { start: 0, size: first * DENSITY, place: 0, room: head },
    { start: first * DENSITY, size: length - (first + last) * DENSITY, place: head, room: room - head - tail },
    { start: length - last * DENSITY, size: last * DENSITY, place: room - tail, room: tail },
  ];
}

/** What can be read on something without its picture. A button's own words are to stay legible; most ways back have none. */
function wordOn(node: Node) {
  let button: Node | undefined = node;
  while (button && !button.get(Button)) button = button.parent;
  if (button?.getBelow(Label)) return '';
  return button && isWayOut(button) ? '返回' : undefined;
}

/** For a picture that never came: a card with a word, or without one with a friendly face. */
function paintPlaceholder(context: Context, left: number, top: number, width: number, height: number, word?: string) {
  const size = Math.min(width, height);
  context.translate(left + width / 2, top + height / 2);
  // The round corners are those of a broad line.
  const corner = size * 0.15;
  const edge = 1.1 * corner;
  const inside = [edge - width / 2, edge - height / 2, width - 2 * edge, height - 2 * edge] as const;
  context.lineJoin = 'round';
  for (const [colour, reach] of [
    ['#f0c684', edge],
    ['#fff3d6', 0.9 * corner],
  ] as const) {
    context.fillStyle = context.strokeStyle = colour;
    context.lineWidth = 2 * reach;
    context.strokeRect(...inside);
    context.fillRect(...inside);
  }
  if (word !== undefined) {
    context.fillStyle = '#6b4226';
    context.font = fontOf(size * 0.36, true);
    context.textAlign = 'center';
    context.textBaseline = 'middle';
    return context.fillText(word, 0, 0);
  }
  context.strokeStyle = '#d9a35a';
  context.lineWidth = size * 0.05;
  context.lineCap = 'round';
  for (const x of [-1, 1]) {
    context.beginPath();
    context.moveTo(x * size * 0.13, -size * 0.12);
    context.lineTo(x * size * 0.13, -size * 0.06);
    context.stroke();
  }
  context.beginPath();
  context.arc(0, 0, size * 0.17, 0.15 * Math.PI, 0.85 * Math.PI);
  context.stroke();
}
