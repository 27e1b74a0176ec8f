/*
 * A card with a scrolling list, closed by its own button or by a touch on the shade. The title is
 * blank because growSystemList writes it in fill.
 */
import { methodsOf } from '../../engine/button.ts';
import { panel, shade } from '../../engine/panel.ts';
import { scrollView } from '../../engine/scrollView.ts';
import { card } from '../../panels/pieces.ts';
import type { growSystemList } from './growSystemList.ts';

const its = methodsOf<growSystemList>();

export default panel(
  'growSystemList',
  {},
  shade(its.onClickClose),
  card(
    'paper',
    { size: [540, 840], title: ' ', closes: its.onClickClose },
    scrollView('list', { size: [500, 700], at: [0, -26], spacing: 12, inset: [20, 6] }),
  ),
);
