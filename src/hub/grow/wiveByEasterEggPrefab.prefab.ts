/*
 * Lays out the popup of a special companion. It starts inactive with empty labels, and show()
 * wakes it and fills them. The shade gets no handler, so the ways to close it are the card's and
 * the button's, and both may end in granting her.
 */
import { methodsOf } from '../../engine/button.ts';
import { label } from '../../engine/label.ts';
import { panel, shade } from '../../engine/panel.ts';
import { card, ink, pill } from '../../panels/pieces.ts';
import { glory } from './glory.ts';
import { companion } from './wifeManager.ts';
import type { wiveByEasterEggPrefab } from './wiveByEasterEggPrefab.ts';

const its = methodsOf<wiveByEasterEggPrefab>();

export default panel(
  'wiveByEasterEggPrefab',
  { active: false },
  shade(),
  card(
    'paper',
    { size: [540, 720], title: '恭喜获得', closes: its.onCloseClickEventHandle },
    glory('glory', { at: [0, 64] }),
    companion('wifeNode', { at: [0, -110], scale: 2.3, headLight: true }),
    label('exclusive', '', { ...ink, fontSize: 44, bold: true, at: [0, -152] }),
    label('home', '', { ...ink, fontSize: 28, at: [0, -194] }),
    pill('receive', its.onReceiveClickEventHandle, '领取', { tone: 'green', icon: 'video', at: [0, -262] }),
  ),
);
