import type { EditBox } from '../../editBox.ts';
import type { Painter } from '../paint.ts';
import { paintLabel } from './label.ts';

export const paintEditBox: Painter<EditBox> = (box, context) => {
  // While it has the keyboard, the page's own line stands in its place.
  if (box.focused) return;
  // The placeholder is paler than what is written.
  if (!box.text) context.globalAlpha *= 0.5;
  paintLabel(box, context);
};
