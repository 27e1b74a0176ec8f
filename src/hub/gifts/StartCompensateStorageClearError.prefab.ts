/*
 * Lays out the panel where videos bring back lost companions or levels, one offer above the other.
 * Clicks and counters belong to StartCompensateStorageClearError.
 */
import { type Handler, methodsOf } from '../../engine/button.ts';
import { label } from '../../engine/label.ts';
import { panel, shade } from '../../engine/panel.ts';
import { card, ink, pill } from '../../panels/pieces.ts';
import type { StartCompensateStorageClearError } from './StartCompensateStorageClearError.ts';

const its = methodsOf<StartCompensateStorageClearError>();

/**
 * Everything hangs on y: at 14 the words stand at 88 and the counter at 17. The counter starts
 * empty, and tellFrequencies fills it.
 */
const offer = (name: string, handler: Handler, counter: string, words: string, y: number) => [
  label('', words, { ...ink, fontSize: 32, at: [-70, y + 74] }),
  pill(name, handler, '看视频', { icon: 'video', at: [-70, y] }),
  label(counter, '', { ...ink, fontSize: 38, bold: true, at: [150, y + 3] }),
];

/**
 * Shade and card close through the same handler, so the hub is renewed either way if something was
 * given.
 */
export default panel(
  'StartCompensateStorageClearError',
  {},
  shade(its.onCloseClickEventHandle),
  card(
    'paper',
    { size: [540, 600], title: '找回进度', tone: 'blue', closes: its.onCloseClickEventHandle },
    label('', '进度丢失了？看完五个视频，\n就能找回贤才或关卡。', { ...ink, fontSize: 30, at: [0, 180] }),
    ...offer('UnlockWifeButton', its.onUnlockWifeClickEventHandle, 'unlockWifeVideoFrequencyLabel', '找回贤才', 14),
    ...offer(
      'UnlockLevelsButton',
      its.onUnlockLevelsClickEventHandle,
      'unlockLevelsVideoFrequencyLabel',
      '找回关卡',
      -180,
    ),
  ),
);
