import { button, methodsOf } from '../../engine/button.ts';
import { label } from '../../engine/label.ts';
import { panel, shade } from '../../engine/panel.ts';
import { node } from '../../engine/plan.ts';
import { scrollView } from '../../engine/scrollView.ts';
import { sprite } from '../../engine/sprite.ts';
import { card, ink, pill, round } from '../../panels/pieces.ts';
import type { TopVideoItem } from './TopVideoItem.ts';
import type { TopVideoLayer } from './TopVideoLayer.ts';
import type { TopVideoRank } from './TopVideoRank.ts';

const its = methodsOf<TopVideoLayer>();

const size: [number, number] = [600, 760];
/** Both papers have one. */
const close = round('Button_close', methodsOf<TopVideoLayer | TopVideoRank>().onClickClose, 'close', {
  at: [272, 362],
  scale: 0.8,
});

const film = button(
  'itemPrefab',
  methodsOf<TopVideoItem>().onClickFilm,
  { picture: 'film', active: false },
  label('Label_index', '', { ...ink, at: [-76, 46], fontSize: 30, bold: true }),
  label('Label_title', '', { ...ink, at: [0, -18], size: [186, 34], fontSize: 26, bold: true }),
  label('Label_zan', '', { ...ink, at: [0, -50], fontSize: 24 }),
);

const rank = card(
  'rank',
  { size, title: '最热榜单', active: false },
  scrollView('scrollview', { size: [480, 520], columns: 2, spacing: 20, at: [0, 10] }),
  film,
  label('tipsLabel', '当前排行榜无数据 请上传视频', { ...ink, size: [280, 0], active: false }),
  label('requestLabel', '数据请求中...', { ...ink, active: false }),
  node(
    'awardNode',
    { at: [0, -310], active: false },
    pill('Button_award', methodsOf<TopVideoRank>().onClickAward, '领取奖励', { tone: 'green' }),
  ),
  close,
);

export default panel(
  'TopVideoLayer',
  {},
  shade(its.onClickClose),
  card(
    'menu',
    { size, title: '视频排行榜' },
    sprite('', 'cup', { at: [0, 160] }),
    label('invitation', '通关后分享录屏，\n获赞最多的视频就能上榜', { ...ink, at: [0, -20] }),
    pill('Button_game', its.onClickGame, '我要上热门', { at: [0, -150] }),
    pill('Button_rank', its.onClickRank, '最热榜单', { tone: 'blue', at: [0, -270] }),
    close,
  ),
  rank,
);
