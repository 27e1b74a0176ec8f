/*
 * Lists the scenes found in virtual:levels as a scrolling column of buttons, each of which opens
 * its level by name. The list is sorted once, when the module loads.
 */
import { levels } from 'virtual:levels';
import { LevelOrders } from '../core/LevelOrder.ts';
import { button } from '../engine/button.ts';
import { label } from '../engine/label.ts';
import { node } from '../engine/plan.ts';
import { openScene } from '../engine/scenes.ts';
import { scrollView } from '../engine/scrollView.ts';

const numberOf = (name: string) => LevelOrders.LevelOrder.getLevelByLevelClassFile(name);
/**
 * Subtracts numbers, since a plain sort compares text and would put 10 before 2.
 */
const built = Object.keys(levels).sort((a, b) => numberOf(a) - numberOf(b));

/** The levels that are built, until the hub shows the way to them. */
export default node(
  'Canvas',
  { size: [640, 1136] },
  label('title', '选一关', { at: [0, 470], fontSize: 56, bold: true, color: '#6b4226' }),
  scrollView(
    'levels',
    { at: [0, -60], size: [560, 920], spacing: 16 },
    ...built.map(name =>
      button(
        name,
        () => openScene(name),
        { size: [560, 90] },
        label('', `第 ${numberOf(name)} 关`, { fontSize: 40, color: '#6b4226' }),
      ),
    ),
  ),
);
