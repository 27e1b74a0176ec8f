import { GameConfig } from '../../core/GameConfig.ts';
import { OnlineConfig } from '../../core/OnlineConfig.ts';
import type { Component } from '../../engine/component.ts';
import { race } from '../../engine/race.ts';
import { type ShareCallbacks, ShareUtil } from '../../utils/ShareUtil.ts';
import { Toast } from '../../utils/Toast.ts';

const { Instance: online, Status } = OnlineConfig;
const { NoGroupToday, UnknownToday, OldOneToday, NewOneToday } = ShareUtil.WXOpenGID;

/** Whether friends' help is rewarded; otherwise a share is only a share. */
export const friendsHelp = () => online.status === Status.OnMarket && online.encourageShare;

/** In the first mood friends come to help, in the second the share itself earns the prize. */
const wordsFor = (prize: string) =>
  online.getObjectByIncreaseIndex([
    {
      failed: '分享失败，您得不到群友的帮助',
      noGroup: '邀请群友失败，您得不到群友的帮助',
      sameGroup: '频繁分享到同一个群，影响不好哦',
    },
    {
      failed: `分享失败，分享到群才可以获取${prize}`,
      noGroup: `分享失败，分享到群才可以获取${prize}`,
      sameGroup: '同一个群一天限分享一次\n请分享到不同群',
    },
  ])!;

function remindOfOtherGroups(words: string) {
  if (!GameConfig.Instance.shouldInfoWXShareSameOpenGIDToday()) return;
  Toast.show(words, 2.3);
  GameConfig.Instance.addWXShareSameOpenGIDTodayInfoOneTime();
}

/** What to tell the player about a share that asks friends for help; `earn` brings the prize. */
export function askFriends(prize: string, earn: () => void): ShareCallbacks {
  const words = wordsFor(prize);
  const answers: Record<number, () => void> = {
    [NoGroupToday]: () => Toast.show(words.noGroup, 2.3),
    [NewOneToday]: earn,
    [OldOneToday]: () => remindOfOtherGroups(words.sameGroup),
    [UnknownToday]: () => Toast.show('暂无法获取分享结果', 0.6),
  };
  return {
    success: result => (friendsHelp() ? answers[result]() : Toast.show('已发出求助')),
    fail(cancelled) {
      // Who thought better of it needs no word about it.
      if (cancelled) return;
      if (friendsHelp()) Toast.show(words.failed, 2.3);
      else Toast.show('分享失败', 1.5);
    },
  };
}

/** It takes a friend some seconds to come; to whoever goes on by then, he comes at once. */
export function awaitFriend(owner: Component, seconds: number, come: () => void) {
  if (owner.node.destroyed) return come();
  Toast.show('分享成功，耐心等待群友接受邀请', 2.3);
  const arrive = race()(come);
  owner.after(seconds, arrive);
  owner.untilGone(arrive);
}
