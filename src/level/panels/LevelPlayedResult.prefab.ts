import { button } from '../../engine/button.ts';
import { label } from '../../engine/label.ts';
import { layout } from '../../engine/layout.ts';
import { panel, shade, TouchKeeper } from '../../engine/panel.ts';
import { node } from '../../engine/plan.ts';
import { AREA } from '../../engine/scenes.ts';
import { sprite } from '../../engine/sprite.ts';
import { toggle } from '../../engine/toggle.ts';
import { card, ink, pill, round } from '../../panels/pieces.ts';
import { VideoOffer } from './VideoOffer.ts';

const small = { scale: 0.8 };

const waysOn = layout(
  'winButtonLayout',
  { at: [0, -60] },
  pill('traitFunctionV2Next', 'onClickButtonTraitFunctionV2Next', '下一关', {
    tone: 'green',
    icon: 'next',
    size: [400, 116],
    with: () => [new VideoOffer()],
  }),
  pill('traitFunctionV2Replay', 'onClickButtonTraitFunctionV2Replay', '重玩', {
    tone: 'blue',
    icon: 'replay',
    size: [270, 100],
  }),
);

const waysOut = layout(
  'waysOut',
  { at: [0, -304], spacing: 46 },
  round('home', 'onClickButtonStartScene', 'home', { ...small, text: '首页' }),
  round('selectLevel', 'onClickButtonSelectLevel', 'menu', { ...small, text: '选关' }),
  round('shareArticle', 'onClickButtonShareArticle', 'share', { ...small, text: '邀请好友' }),
  button(
    'shareVideo',
    'onClickButtonShareVideo',
    { picture: 'film', ...small },
    label('', '分享录屏', { ...ink, fontSize: 26, at: [0, -74] }),
    sprite('key', 'key', { at: [42, 42] }),
  ),
);

export default node(
  'LevelPlayedResult',
  { size: [AREA.width, AREA.height], with: () => [new TouchKeeper()] },
  panel(
    'container',
    {},
    shade(),
    card(
      'background',
      { size: [560, 850] },
      sprite('title', 'title', { at: [0, 421] }),
      sprite('mood', 'win', { at: [0, 284], scale: 0.95 }),
      label('text', '', { ...ink, fontSize: 36, bold: true, at: [0, 146], size: [510, 100] }),
      waysOn,
      label('tipsLabel', '', { ...ink, fontSize: 26, at: [0, -70] }),
      pill('adVideo', 'onClickButtonAdVideo', '免费提示', { icon: 'video', size: [310, 100], at: [0, -144] }),
      waysOut,
      node('goStartSceneUpgrade', { at: [-160, -234] }, sprite('start_hand', 'hand')),
      toggle(
        'toggleAd',
        () => {},
        { picture: 'tick-box', at: [-190, -396], scale: 0.7 },
        sprite('mark', 'tick'),
        label('', '观看广告，领取奖励。', { ...ink, at: [210, 0] }),
      ),
    ),
  ),
);
