import type { EditBox } from '../../editBox.ts';
import type { Context } from '../canvas.ts';
import type { Mark } from '../marks.ts';
import { labelMarks, paintLabel } from './label.ts';

export const editBoxMarks = (box: EditBox): Mark[] =>
  labelMarks(box).map(mark => ({
    ...mark,
    look: [...mark.look, box.text, box.focused],
    draw: context => paintEditBox(box, context),
  }));

function paintEditBox(box: EditBox, context: Context) {
  // While it has the keyboard, the page's own line stands in its place.
  if (box.focused) return;
  // The placeholder is paler than what is written.
  if (!box.text) context.globalAlpha *= 0.5;
  paintLabel(box, context);
}
