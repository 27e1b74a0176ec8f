import { ProductConfig } from '../../core/ProductConfig.ts';
import { button, methodsOf } from '../../engine/button.ts';
import { label } from '../../engine/label.ts';
import { layout } from '../../engine/layout.ts';
import { TouchKeeper } from '../../engine/panel.ts';
import { node, type Placing } from '../../engine/plan.ts';
import { richText } from '../../engine/richText.ts';
import { Sprite, sprite } from '../../engine/sprite.ts';
import { moreGames } from '../../panels/MoreGamesButton.ts';
import { ink, pill } from '../../panels/pieces.ts';
import { OFFERS } from '../../panels/room.ts';
import { bar, tool } from '../../panels/tool.ts';
import { VideoRecorderButton } from '../../utils/VideoRecorderButton.ts';
import { keysInWords, needsVideo } from './KeyCount.ts';
import type { LevelTopBar } from './LevelTopBar.ts';

const its = methodsOf<LevelTopBar>();

/** Points at the tool that begins at this x. It covers other tools for a moment, but never the puzzle or the way back. */
const bubble = (name: string, words: string, width: number, x: number) =>
  sprite(
    name,
    'bubble',
    {
      at: [x - width / 2, 0],
      size: [width, 112],
      slices: { left: 30, right: 40 },
      active: false,
      with: () => [new TouchKeeper()],
    },
    richText(words, '', { ...ink, at: [-4, 0], size: [width - 50, 82], fontSize: 26 }),
  );

/** Where a second kind of key is sold, it is good for the button that asks for a video. */
const virtualKeys = ProductConfig.HasVirtualCoinkey
  ? [label('', '', { ...ink, at: [110, 40], fontSize: 34, with: keysInWords(keys => `x${keys}`, 'virtual') })]
  : [];

/** For those who are stuck. */
const offer = { size: [280, 100] as [number, number], scale: 0.6, active: false };

/** Where a tool says that it plays a video. */
const videoMark: Placing = { at: [22, 34] };

export default node(
  'LevelTopBar',
  { ...bar, with: () => [new TouchKeeper()] },

  tool('back', its.onClickLevelSelect, 'back', '返回', 0),
  tool('replay', its.onClickReplay, 'replay', '重玩', 1),
  tool('replayForRename', its.onClickReplay, 'replay', '改名', 1),
  tool('skip', its.onClickSkipFromVideo, 'skip', '跳过', 2, sprite('', 'video', videoMark)),

  label('levelOrderTitle', '', { ...ink, at: [0, -20], size: [150, 28], fontSize: 22 }),
  button(
    'recorder',
    methodsOf<VideoRecorderButton>().onClickRecord,
    { at: [0, 24], size: [160, 54], with: () => [new VideoRecorderButton()] },
    sprite('film', 'film', { at: [-60, 0] }, sprite('filming', 'filming', { active: false })),
    richText('levelIndexRichText', '', { ...ink, at: [18, 0], size: [118, 44], fontSize: 32, bold: true }),
  ),
  layout(
    'offers',
    { at: [0, OFFERS - bar.at[1]], spacing: 14 },
    pill('tipsButton', its.onClickTips, '提示', { ...offer, icon: 'video' }, ...virtualKeys),
    pill('addTipsCardButton', its.onClickAddTipsCardFromVideo, '加钥匙', { ...offer, icon: 'video', tone: 'green' }),
    button('addTipsCardButton2', its.onClickAddTipsCardFromVideo, { ...offer, with: () => [new Sprite()] }),
  ),

  tool('shareButton', its.onClickSharcForResult, 'share', '群友助攻', -3),
  tool(
    'preferredUseTipsCardTipsButton',
    its.onClickTipsPreferredUseTipsCard,
    'tips',
    '提示',
    -2,
    sprite('icon_video', 'video', { ...videoMark, with: needsVideo }),
  ),

  // There is no room in the bar: it stands below, between the prompt and the corner of the picture.
  moreGames('moreGameButton', { at: [258, 331 - bar.at[1]], active: false }),

  bubble('shareButtonBubble', 'shareButtonBubbleLabel', 280, 80),
  bubble('tipsButtonBubble', 'tips', 396, 160),
);
