/*
 * Builds the counter of the player's keys and the panel it opens, both tied to LevelTipsCards. Two
 * buttons lie in the same place with the same handler, one for the hub and one for a level; both
 * start inactive, so nothing shows until setShowScene picks one. The counts are kept by the
 * components from keysInWords, not by LevelTipsCards.
 */
import { ProductConfig } from '../../core/ProductConfig.ts';
import { button, methodsOf } from '../../engine/button.ts';
import { label } from '../../engine/label.ts';
import { layout } from '../../engine/layout.ts';
import { panel, shade } from '../../engine/panel.ts';
import { node } from '../../engine/plan.ts';
import { richText } from '../../engine/richText.ts';
import { sprite } from '../../engine/sprite.ts';
import { card, ink, pill, round } from '../../panels/pieces.ts';
import { bar, roomInBar } from '../../panels/tool.ts';
import { inKeys } from '../../utils/rewards.ts';
import { keysInWords, needsKey } from './KeyCount.ts';
import type { LevelTipsCards } from './LevelTipsCards.ts';

const its = methodsOf<LevelTipsCards>();

const key = ProductConfig.PropTipsCardName;

/** The player's keys, in the corner of the screen. */
const showButton = (name: string) =>
  button(
    name,
    its.onClickShowButton,
    { ...roomInBar(-1), active: false },
    label(
      'porpTipsCardCount',
      '0',
      { ...ink, at: [0, -37], fontSize: 26, bold: true, with: keysInWords(String) },
      node('iconExtTouchRect', { at: [0, 51], size: [80, 80] }, sprite('icon', 'key')),
    ),
  );

/**
 * The root is a plain node, since the counter has to stay visible while the panel is closed. It
 * sits where the bar is, so the container is moved back by the same height to stand in the middle
 * again: with a bar at y 500, 500 - 500 = 0. On the hub the button for using a key is hidden, and
 * setShowScene lowers the row above it from y -92 to -150.
 */
export default node(
  'LevelTipsCards',
  { at: bar.at },
  showButton('showButton-forStartScene'),
  showButton('showButton-forLevelScene'),
  panel(
    'container',
    { at: [0, -bar.at[1]], active: false },
    shade(its.onClickButtonClose),
    card(
      'background',
      { size: [520, 640], title: key, tone: 'orange', closes: its.onClickButtonClose },
      sprite('', 'keys', { at: [0, 158] }),
      label('', '', { ...ink, at: [0, 46], fontSize: 28, with: keysInWords(keys => `(当前有${inKeys(keys)})`) }),
      richText('tipsCardText', `<size=32>免费获得${key}</size>`, { ...ink, at: [0, -6] }),
      layout(
        'btns_getter',
        { at: [0, -92], spacing: 16 },
        pill('getTipsCardByVideoAdButton', its.onClickButtonGetCardByVideoAD, '免费获得', {
          tone: 'green',
          icon: 'video',
        }),
        round('getTipsCardByShareButton', its.onClickButtonGetCardByShare, 'share', { text: '邀请群友', scale: 0.8 }),
      ),
      pill('useTipsCardButton', its.onClickButtonUseCard, '使用', { icon: 'key', at: [0, -212], with: needsKey }),
    ),
  ),
);
