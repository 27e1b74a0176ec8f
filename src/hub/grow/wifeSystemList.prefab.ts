/*
 * Lays out the list of companions: a card around a scroll view of three columns, which stays empty
 * until wifeSystemList first shows it and adds the boxes.
 */
import { methodsOf } from '../../engine/button.ts';
import { panel, shade } from '../../engine/panel.ts';
import { scrollView } from '../../engine/scrollView.ts';
import { card } from '../../panels/pieces.ts';
import type { wifeSystemList } from './wifeSystemList.ts';

const its = methodsOf<wifeSystemList>();

export default panel(
  'wifeSystemList',
  {},
  shade(its.onClickClose),
  card(
    'paper',
    { size: [580, 900], title: '贤才', closes: its.onClickClose },
    scrollView('list', { size: [540, 770], at: [0, -22], columns: 3, spacing: 14, inset: [16, 6] }),
  ),
);
