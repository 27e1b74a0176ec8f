/*
 * Lays out the gift buttons of the hub, which HubGifts brings to life. The small ones stand in a
 * row above and start inactive, until HubGifts learns that they have something to give; the large
 * ones stand on either side further down.
 */
import { button, type Handler, methodsOf } from '../../engine/button.ts';
import { label } from '../../engine/label.ts';
import { node, type Plan } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { BaseGift } from '../../panels/BaseGift.ts';
import { moreGames } from '../../panels/MoreGamesButton.ts';
import { ink } from '../../panels/pieces.ts';
import type { HubGifts } from './HubGifts.ts';

const its = methodsOf<HubGifts>();

/**
 * Plans passed as "behind" come before the picture, so the light lies under it. Buttons are 80
 * wide, so those at -280 and -200 just touch.
 */
const small = (name: string, handler: Handler, picture: string, text: string, x: number, ...behind: Plan[]) =>
  button(
    name,
    handler,
    { at: [x, 408], size: [80, 92], active: false },
    ...behind,
    sprite('', picture, { at: [0, 14], scale: 0.85 }),
    label('', text, { ...ink, fontSize: 24, bold: true, at: [0, -32] }),
  );

/** Beside the way into the game. */
const large = (name: string, handler: Handler, picture: string, text: string, x: number, more = {}) =>
  button(
    name,
    handler,
    { at: [x, -168], size: [100, 112], ...more },
    sprite('', picture, { at: [0, 12] }),
    label('', text, { ...ink, fontSize: 24, bold: true, at: [0, -42] }),
  );

/**
 * HubGifts binds most of these nodes by name, so a name changed here has to change there, too. The
 * gift button brings its own BaseGift, which handles its click.
 */
export default node(
  'HubGifts',
  {},
  small(
    'exchange_in_StartScene',
    its.onClickExchangeInStartScene,
    'exchange',
    '兑换',
    -280,
    sprite('light', 'light', { at: [0, 14] }),
  ),
  small('followAweme', its.onClickFollowAweme, 'follow', '关注', 280),
  small('compensateStorageClearErrorBtn', its.onCompensateStorageClearErrorClickEventHandle, 'lost', '找回', -200),
  moreGames('moreGamesBtnNode', { at: [0, -541], active: false }),
  large('Btn_wifeVideo', its.onClickVideo_wife, 'guest', '贤才', -264),
  large('gift', methodsOf<BaseGift>().onClickToOpenVideo, 'gift', '钥匙', 264, { with: () => [new BaseGift()] }),
);
