/*
 * A label becomes one mark, whose painter puts lines that are already broken and measured into the
 * node's box. Edit boxes use both functions too, with a look and a painter of their own around
 * them.
 */
import { widened } from '../../geometry.ts';
import { type Label, share } from '../../label.ts';
import { fontOf } from '../../lines.ts';
import type { Context } from '../canvas.ts';
import type { Mark } from '../marks.ts';

/** From the middle of a line down to where letters stand, in font sizes: Chinese letters and digits look centred. */
const FOOT = 0.37;

export function labelMarks(label: Label): Mark[] {
  const { typeset, color, align, outline } = label;
  // Letters may reach out of their line.
  const reach = typeset.scale * (typeset.lineHeight / 2 + (outline?.width ?? 0));
  return [
    {
      of: label,
      place: widened(label.box, reach),
      look: [typeset, color, align, outline],
      draw: context => paintLabel(label, context),
    },
  ];
}

export function paintLabel(label: Label, context: Context) {
  const { node, typeset, outline } = label;
  const { width, height } = node;
  const { scale, lineHeight } = typeset;
  // From the anchor to the top left corner, then into the typeset's own units, which is why the
  // sizes below are divided by `scale`. Nothing is restored: `View` sets the transform anew before
  // each mark.
  context.translate(-node.anchorX * width, (node.anchorY - 1) * height);
  context.scale(scale, scale);
  context.textAlign = 'left';
  context.textBaseline = 'alphabetic';
  // The middle of the first line, with all lines centred as a block. At height 100, scale 0.5 and
  // two lines of 40 it is (200 - 80 + 40) / 2 = 80, and the next is 120, evenly around 100.
  let middle = (height / scale - typeset.height + lineHeight) / 2;
  for (const line of typeset.lines) {
    const left = (width / scale - line.width) * share[label.align];
    for (const { text, x, size, bold, color } of line.pieces) {
      context.font = fontOf(size, bold);
      if (outline) {
        context.lineJoin = 'round';
        // Half of a stroke falls inside the letter, where the fill painted afterwards covers it: a
        // width of 3 is stroked with 6 to leave 3 outside.
        context.lineWidth = 2 * outline.width;
        context.strokeStyle = outline.color;
        context.strokeText(text, left + x, middle + size * FOOT);
      }
      context.fillStyle = color ?? label.color;
      context.fillText(text, left + x, middle + size * FOOT);
    }
    middle += lineHeight;
  }
}
