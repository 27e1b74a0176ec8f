/*
 * Builds the panel with a level's two tips and ties its buttons to LevelTips. The notes and their
 * texts are gathered through `in` into two arrays that LevelTips walks by index, so the first call
 * of `tip` has to stay the first tip. The texts are empty here and filled whenever the panel
 * appears.
 */
import { button, methodsOf } from '../../engine/button.ts';
import { label } from '../../engine/label.ts';
import { layout } from '../../engine/layout.ts';
import { panel, shade } from '../../engine/panel.ts';
import { node, type Plan } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { toggle } from '../../engine/toggle.ts';
import { card, chalk, ink, pill, round } from '../../panels/pieces.ts';
import { inKeys } from '../../utils/rewards.ts';
import { keysInWords, needsKey } from './KeyCount.ts';
import { KeyEgg } from './KeyEgg.ts';
import type { LevelTips } from './LevelTips.ts';

const its = methodsOf<LevelTips>();

/**
 * Both notes share this width, and the rest is measured from it: the text is 60 narrower, 410, and
 * the number sits at x -470 / 2 + 14 = -221, just inside the left edge.
 */
const WIDTH = 470;

/** One of the two tips, on a note with its number. */
const tip = (number: number, y: number, height: number, ...children: Plan[]) =>
  sprite(
    `提示${number}`,
    'note',
    { at: [0, y], size: [WIDTH, height], slices: 40, in: 'tipsFrameArray' },
    label('', '', { ...ink, size: [WIDTH - 60, height - 50], fontSize: 32, bold: true, in: 'tipsTextArray' }),
    ...children,
    sprite('', 'number', { at: [-WIDTH / 2 + 14, height / 2 - 14] }, label('', `${number}`, { ...chalk, at: [0, 2] })),
  );

/**
 * Starts inactive because LevelTips opens a tip as soon as it is enabled. The shade has no
 * handler, so a tap beside the card does not close it. The second note is the taller one, since
 * the ways to get its tip lie on it until it is open.
 */
export default panel(
  'LevelTips',
  { active: false },
  shade(),
  card(
    'background',
    { size: [560, 700], closes: its.onClickButtonClose },
    sprite('title', 'title', { at: [0, 346], scale: 0.9 }),
    tip(1, 180, 190),
    tip(
      2,
      -115,
      330,
      layout(
        'btNode',
        { at: [0, 84], spacing: 16 },
        pill('btn2_video', its.onClickButtonFreeKey, '免费获得', { tone: 'green', icon: 'video' }),
        round('btn1_shareWeXin', its.onClickButtonShareWeXin, 'share', { text: '获取提示', scale: 0.8 }),
      ),
      node(
        'keyArea',
        { at: [0, -52] },
        sprite('egg', 'egg', { with: () => [new KeyEgg()] }),
        node(
          'porpTipsCardNode',
          { size: [300, 150] },
          pill('useTipsCardButton', its.onClickButtonTips, '使用', { icon: 'key', with: needsKey }),
          label('porpTipsCardCount', '', {
            ...ink,
            at: [0, -72],
            fontSize: 28,
            with: keysInWords(keys => `（当前有${inKeys(keys)}）`),
          }),
        ),
      ),
    ),
    button('okBtn', its.onClickButtonOK, { picture: 'ok', at: [0, -420] }, label('okBtnLabel', '', chalk)),
    toggle(
      'toggleAd',
      its.updateBtnLabelString,
      { picture: 'tick-box', at: [-190, -330], scale: 0.7 },
      sprite('mark', 'tick'),
      label('', '观看广告，领取奖励。', { ...ink, at: [210, 0] }),
    ),
  ),
);
