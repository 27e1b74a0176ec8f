/*
 * Lays out the result screen for wins and losses alike, with the parts of both on one card. The
 * script finds these parts by name, then hides what doesn't fit the result and arranges
 * `winButtonLayout` anew. Names such as `start_hand`, `key` and `icon` are looked up at run time,
 * so renaming a node here means changing the code that seeks it.
 */
import { button, methodsOf } from '../../engine/button.ts';
import { label } from '../../engine/label.ts';
import { layout } from '../../engine/layout.ts';
import { panel, Rising, TouchKeeper } from '../../engine/panel.ts';
import { node } from '../../engine/plan.ts';
import { AREA } from '../../engine/scenes.ts';
import { sprite } from '../../engine/sprite.ts';
import { toggle } from '../../engine/toggle.ts';
import { BaseGift } from '../../panels/BaseGift.ts';
import { moreGames } from '../../panels/MoreGamesButton.ts';
import { card, ink, pill, round, verdict } from '../../panels/pieces.ts';
import { RESULT } from '../../panels/room.ts';
import { tellsPrice } from './KeyCount.ts';
import type { LevelPlayedResult } from './LevelPlayedResult.ts';
import { VideoOffer } from './VideoOffer.ts';

/**
 * The script is imported as a type, so that import loads nothing of it at run time.
 */
const its = methodsOf<LevelPlayedResult>();

/**
 * Place and order here are a starting point: `LevelPlayedResultStyle` sets columns and spacing
 * after a win or a loss.
 */
const waysOn = layout(
  'winButtonLayout',
  { at: [0, -45], scale: 0.8 },
  pill('traitFunctionV2Next', its.onClickButtonTraitFunctionV2Next, '下一关', {
    tone: 'green',
    icon: 'next',
    size: [390, 116],
    // The script fetches this component from the button without a check, so it must stay here.
    with: () => [new VideoOffer()],
  }),
  pill('traitFunctionV2Replay', its.onClickButtonTraitFunctionV2Replay, '重玩', {
    tone: 'blue',
    icon: 'replay',
    size: [270, 100],
  }),
);

/** In the corners, around the ways on. */
const corner = (right: -1 | 1, up: -1 | 1) => ({ at: [232 * right, 72 * up - 32] as [number, number], scale: 0.75 });

/**
 * The root keeps its `TouchKeeper` outside the inner panel, and `container` is the node whose
 * `activeChanged` starts the search for a film. The round buttons take their places from `corner`:
 * (1, -1) gives x = 232 and y = -72 - 32 = -104, while (-1, 1) gives -232 and 40. The toggle does
 * nothing when ticked, since its state is read when the player goes on.
 */
export default node(
  'LevelPlayedResult',
  { size: [AREA.width, AREA.height], with: () => [new TouchKeeper()] },
  panel(
    'container',
    {},
    card(
      'background',
      { ...RESULT, with: () => [new Rising()] },
      sprite('title', 'title', { at: [0, 197], scale: 0.8 }),
      verdict,
      waysOn,
      label('tipsLabel', '', { ...ink, fontSize: 24, at: [0, -50], size: [340, 50] }),
      pill('adVideo', its.onClickButtonAdVideo, '免费提示', {
        icon: 'video',
        size: [310, 100],
        at: [0, -115],
        scale: 0.8,
        with: tellsPrice,
      }),
      round('home', its.onClickButtonStartScene, 'home', { ...corner(-1, 1), text: '首页' }),
      round('selectLevel', its.onClickButtonSelectLevel, 'menu', { ...corner(-1, -1), text: '选关' }),
      round('shareArticle', its.onClickButtonShareArticle, 'share', { ...corner(1, 1), text: '邀请好友' }),
      button(
        'shareVideo',
        its.onClickButtonShareVideo,
        { picture: 'film', ...corner(1, -1) },
        label('', '分享录屏', { ...ink, fontSize: 26, at: [0, -74] }),
        sprite('key', 'key', { at: [42, 42] }),
      ),
      // On the upper edge of the paper, where it hides neither the picture nor the words.
      button(
        'gift',
        methodsOf<BaseGift>().onClickToOpenVideo,
        { picture: 'gift', at: [246, 190], with: () => [new BaseGift()] },
        sprite('', 'key', { at: [-30, 26], scale: 0.8 }),
      ),
      moreGames('moreGameNode', { at: [-238, 190] }),
      node('goStartSceneUpgrade', { at: [-192, 66], scale: 0.65 }, sprite('start_hand', 'hand')),
      toggle(
        'toggleAd',
        () => {},
        { picture: 'tick-box', at: [-100, -181], scale: 0.4 },
        sprite('mark', 'tick'),
        label('', '观看广告，领取奖励。', { ...ink, at: [230, 0] }),
      ),
    ),
  ),
);
