import { beforeEach, expect, test, vi } from 'vitest';
import { hideEgg } from '../../core/eggs.ts';
import { GameConfig } from '../../core/GameConfig.ts';
import { attachScript } from '../../engine/bind.ts';
import { events } from '../../engine/events.ts';
import { Label } from '../../engine/label.ts';
import type { Node } from '../../engine/node.ts';
import { nodeAt } from '../../engine/scenes.ts';
import { keepIn, memoryStore } from '../../engine/store.ts';
import { play, tap, wait } from '../../engine/testing/play.ts';
import { frames, openWith } from '../../engine/testing/scene.ts';
import { useHost } from '../../host/host.ts';
import { quietHost } from '../../host/quiet.ts';
import { DeveloperService } from '../../utils/DeveloperService.ts';
import { type Rank, TopVideoConfig } from '../../utils/TopVideoConfig.ts';
import { TopVideoItem } from './TopVideoItem.ts';
import plan from './TopVideoLayer.prefab.ts';
import pictures from './TopVideoLayer.svg';
import { TopVideoLayer } from './TopVideoLayer.ts';
import { TopVideoRank } from './TopVideoRank.ts';

const { Instance } = TopVideoConfig;
const { Instance: memory } = GameConfig;
/** What the service answers. */
let reply = '';
const ranking = (week_rank: Rank, last_week_rank = week()) =>
  JSON.stringify({ c: 0, d: { date: '2021-03-05', week_rank, last_week_rank } });
const week = (...ids: (string | number)[]) => ({
  rank_id: '1',
  data: ids.map(video_id => ({ video_id, title: '', zan: 5 })),
});

let layer: TopVideoLayer;
let list: Node;
const shown = () => list.getBelow(TopVideoRank)!.scrollview.content.children;
const isShown = (name: string) => nodeAt(name)!.active;

function open() {
  openWith(() => {
    const root = plan(pictures);
    layer = attachScript(root, new TopVideoLayer());
    return root;
  });
  list = nodeAt('rank')!;
}

beforeEach(() => {
  keepIn(memoryStore());
  reply = '';
  const answer: typeof DeveloperService.openAndSendXMLHttpRequest = (_path, done) =>
    done({ status: 200, text: reply, header: () => null });
  vi.spyOn(DeveloperService, 'openAndSendXMLHttpRequest').mockImplementation(answer);
  open();
});

test('only where levels can be filmed is the player invited into the ranking', () => {
  const canJoin = () => [isShown('Button_game'), nodeAt('invitation')!.get(Label)!.text.includes('上榜')];
  expect(canJoin()).toEqual([true, true]);
  useHost(quietHost({ recorder: undefined }));
  open();
  expect(canJoin()).toEqual([false, false]);
  useHost(quietHost());
});

test('the list grows film by film, stops when it is closed, and begins anew', () => {
  reply = ranking(week(1, 2, 3, 4, 5));
  layer.onClickRank();
  frames(3);
  expect(shown().length).toBeLessThan(5);
  list.get(TopVideoRank)!.onClickClose();
  frames(10);
  expect(list.active).toBe(false);
  expect(shown().length).toBeLessThan(5);

  layer.onClickRank();
  frames(10);
  expect(shown().map(film => film.named('Label_index')!.get(Label)!.text)).toEqual(['1', '2', '3', '4', '5']);
  expect(isShown('tipsLabel')).toBe(false);
});

test('a film has its title, and says where such films can be seen', async () => {
  const toast = vi.fn();
  useHost(quietHost({ toast }));
  reply = ranking({ rank_id: '1', data: [{ video_id: 1, title: '七秒就通关', zan: 5 }] });
  layer.onClickRank();
  await play(wait(0.5), tap('scrollview/view/content/itemPrefab'));
  expect(nodeAt('scrollview')!.getBelow(TopVideoItem)!.Label_title.text).toBe('七秒就通关');
  expect(toast.mock.lastCall![0]).toBe('这样的视频，去抖音里看');
});

test('an empty ranking says so, and one that is still to come as well', () => {
  layer.onClickRank();
  frames(2);
  expect([isShown('tipsLabel'), isShown('requestLabel')]).toEqual([true, false]);

  list.active = false;
  const rank = list.get(TopVideoRank)!;
  rank.setUseLocal(false);
  list.active = true;
  expect([isShown('tipsLabel'), isShown('requestLabel')]).toEqual([false, true]);
  rank.setRankData(week(1).data);
  events.emit('Top50Video_data');
  frames(3);
  expect([isShown('requestLabel'), shown().length]).toEqual([false, 1]);
});

test('whoever was in last week’s ranking is awarded once, however often the list was looked at before', () => {
  let receive = () => {};
  hideEgg('TopVideoRank_Award', {
    onClickAward({ onAwardCallback }) {
      receive = () => {
        memory.setEasterEggWifeInfo(47);
        onAwardCallback();
      };
    },
  });
  const look = () => {
    list.active = false;
    layer.onClickRank();
    return isShown('awardNode');
  };
  expect(look()).toBe(false);
  Instance.pushTop50VideoIDArr('7');
  reply = ranking(week(7));
  expect(look()).toBe(false);
  reply = ranking(week(), week(7));
  expect(look()).toBe(true);
  list.get(TopVideoRank)!.onClickAward();
  expect(isShown('awardNode')).toBe(true);
  receive();
  expect(isShown('awardNode')).toBe(false);
  expect(look()).toBe(false);
  // She was lost.
  memory.setItem('easterEggWifeInfoKey', '');
  expect(look()).toBe(true);
});

test('a damaged ranking is an empty one, and an incomplete one is refused', () => {
  Instance.setTop50VideoRankData({ date: '', week_rank: week(1), last_week_rank: week(1) });
  expect(Instance.getTop50Video_curRank()).toEqual({ rank_id: '0', data: [] });
  keepIn(memoryStore({ Top50VideoRankData: '{"week_rank":{"data":5}}', Top50VideoIDArr: '{}' }));
  expect(Instance.getTop50Video_curRank()).toEqual({ rank_id: -1, data: [] });
  expect(Instance.getTop50VideoIDArr()).toEqual([]);
  keepIn(
    memoryStore({ Top50VideoRankData: '{"week_rank":{"rank_id":1,"data":[5,{"video_id":1,"title":7,"zan":"x"}]}}' }),
  );
  expect(Instance.getTop50Video_curRank().data).toEqual([{ video_id: 1, title: '', zan: 0 }]);
  const day = new Date(2021, 2, 5);
  expect([TopVideoConfig, list.get(TopVideoRank)!].map(dated => dated.getCurrentDate(day))).toEqual([
    '2021-03-05',
    '2021-3-5',
  ]);
});
