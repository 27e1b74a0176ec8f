/*
 * Lays out the dialog about a locked chapter, with the button that starts a video and the tick
 * that turns this button into a plain way out. The empty labels are filled by NewLevelOrderLocker,
 * which knows them by their names here, so both have to change together.
 */
import { methodsOf } from '../engine/button.ts';
import { label } from '../engine/label.ts';
import { panel, shade } from '../engine/panel.ts';
import { sprite } from '../engine/sprite.ts';
import { toggle } from '../engine/toggle.ts';
import { card, ink, pill } from '../panels/pieces.ts';
import type { NewLevelOrderLocker } from './NewLevelOrderLocker.ts';

const its = methodsOf<NewLevelOrderLocker>();

/**
 * Shade and cross share one handler, so a tap beside the card closes the dialog even before the
 * cross has appeared.
 */
export default panel(
  'NewLevelOrderLocker',
  {},
  shade(its.obClickBtnClose),
  card(
    'background',
    { size: [540, 620], title: '暂未解锁', tone: 'blue', closes: its.obClickBtnClose },
    sprite('', 'panda', { at: [0, 170], scale: 0.75 }),
    label('chapterTitle', '', { ...ink, fontSize: 38, bold: true, color: '#2f7fc4', at: [0, 68] }),
    label('describe', '', { ...ink, fontSize: 38, bold: true, at: [0, -8] }),
    label('before', '', { ...ink, fontSize: 28, at: [0, -80], size: [470, 36] }),
    label('adVideoFrequency', '', { ...ink, fontSize: 26, at: [0, -122] }),
    pill('btn_OK', its.onClickBtnOK, '确定', { tone: 'green', icon: 'video', at: [0, -214] }),
    toggle(
      'toggleAd',
      its.updateBtnLabelString,
      { picture: 'tick-box', at: [-190, -360], scale: 0.7 },
      sprite('mark', 'tick'),
      label('', '观看广告，领取奖励。', { ...ink, at: [210, 0] }),
    ),
  ),
);
