/*
 * Lays out the ranking panel: a menu with ways to the game and to the list, and the list itself,
 * which starts hidden. Buttons name the handler they call as a string, so such a name has to match
 * a method of the script that serves them. `TopVideoLayer` finds the list by the node name 'rank'.
 */
import { button } from '../../engine/button.ts';
import { label } from '../../engine/label.ts';
import { panel, shade } from '../../engine/panel.ts';
import { scrollView } from '../../engine/scrollView.ts';
import { sprite } from '../../engine/sprite.ts';

const white = { color: '#ffffff', fontSize: 34, bold: true, outline: { color: '#00000040', width: 4 } };
const brown = { color: '#6b4226', fontSize: 32 };

const heading = (text: string) =>
  sprite('', 'title', { at: [0, 350] }, label('', text, { ...white, fontSize: 44, at: [0, 12] }));
/**
 * Both close buttons call the same handler name and differ only in their node name.
 */
const close = (name: string) => button(name, 'onClickClose', { picture: 'close', at: [270, 360], scale: 0.8 });

/**
 * Inactive until `onClickRank` shows it. The entry, the hint about missing data and the notice of
 * a running request start hidden, too.
 */
const rank = sprite(
  'rank',
  'bg',
  { active: false, size: [600, 760], slices: 90 },
  heading('最热榜单'),
  scrollView('scrollview', { size: [480, 520], columns: 2, spacing: 20, at: [0, 10] }),
  sprite(
    'item',
    'film',
    { active: false },
    label('Label_index', '', { ...brown, bold: true, at: [-76, 46], fontSize: 30 }),
    label('Label_zan', '', { ...brown, at: [0, -50], fontSize: 26 }),
  ),
  label('tipsLabel', '当前排行榜无数据 请上传视频', { ...brown, active: false, size: [280, 0] }),
  label('requestLabel', '数据请求中...', { ...brown, active: false }),
  button(
    'awardNode',
    'onClickAward',
    { picture: 'award', at: [0, -310] },
    label('', '领奖奖励', { ...white, at: [0, 3] }),
  ),
  close('Button_closeRank'),
);

/**
 * The list is a sibling of the menu, not its child, so it can be switched on and off by itself.
 */
export default panel(
  'TopVideoLayer',
  {},
  shade(),
  sprite(
    '',
    'bg',
    { size: [600, 760], slices: 90 },
    heading('视频排行榜'),
    sprite('', 'cup', { at: [0, 160] }),
    label('', '通关后分享录屏，\n获赞最多的视频就能上榜', { ...brown, at: [0, -20] }),
    button(
      'Button_game',
      'onClickGame',
      { picture: 'game', at: [0, -140] },
      label('', '我要上热门', { ...white, at: [0, 3] }),
    ),
    button(
      'Button_rank',
      'onClickRank',
      { picture: 'ranks', at: [0, -260] },
      label('', '最热榜单', { ...white, at: [0, 3] }),
    ),
    close('Button_close'),
  ),
  rank,
);
