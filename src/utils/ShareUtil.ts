import { LevelOrderManager } from '../core/LevelOrderManager.ts';
import { OnlineConfig } from '../core/OnlineConfig.ts';
import { ProductConfig } from '../core/ProductConfig.ts';
import type { Box } from '../engine/geometry.ts';
import type { Picture } from '../engine/pictures.ts';
import { AREA } from '../engine/scenes.ts';
import type { Answers, Result } from '../host/answers.ts';
import { host, isWeChatForm, type ShareMessage } from '../host/host.ts';
import pictures from './ShareUtil.svg';
import { Toast } from './Toast.ts';
import { VideoRecorderManager } from './VideoRecorderManager.ts';

const WXOpenGID = Object.freeze({ NoGroupToday: -2, UnknownToday: -1, OldOneToday: 0, NewOneToday: 1 });

/** `fail` hears whether the player thought better of it. */
export interface ShareCallbacks {
  success?: (result: number) => void;
  fail?: (cancelled: boolean) => void;
}

const DEFAULT_TITLE = '同样小学毕业，为何你如此优秀';
const videoTopics = [ProductConfig.GameName, '抖音小游戏', '小游戏'];

interface Card {
  title: string;
  address: string;
  /** Where the host has its picture by now. */
  file?: string;
}

const card = (title: string, picture: string): Card => ({
  title,
  address: ProductConfig.ResDomainName + (pictures[picture] as Picture).path,
});
const cards = [
  card('老铁，这游戏太让我扎心了', 'heart'),
  card('玩了这个游戏，我开始怀疑我的人生了', 'doubt'),
  card('真心不会玩 感觉智商受到一万点伤害', 'brain'),
];
let turn = 0;

const BAR = 100;
/** What the host's menu shows of a level. */
const underTheBar: Box = { x: 0, y: AREA.height - BAR - 800, width: AREA.width, height: 800 };

/** Who asks for it where it can't be done hears so. */
function canShare() {
  if (host.share) return true;
  console.log('该平台未实现分享');
  Toast.show('这里还不能分享');
  return false;
}

/** Steps of a share that the app around the game doesn't have, and that it does without. */
const skip = (_callbacks?: ShareCallbacks) => console.log('在字节跳动平台下暂未实现');

const levelTitle = (level: number) => ShareUtil.shareText(level) || DEFAULT_TITLE;

const shareMessage = (message: ShareMessage, callbacks?: ShareCallbacks) =>
  host.share!(message, {
    success: ({ cancel }) => (cancel ? ShareUtil.onShareFail(callbacks) : ShareUtil.onShareSuccess(callbacks)),
    fail: () => ShareUtil.onShareFail(callbacks, false),
  });

/** Shows the game to others: a card, the level that is played, or the film of it. */
export const ShareUtil = {
  WXOpenGID,
  /** Whether cards and levels tell how their sharing went. */
  HasJudgeCallback: true,

  /** What screens say beside their share buttons, in two moods. */
  Text: {
    buttonBubbleIncreaseArray: ['挑战群友，有人帮忙即可获得提示', '分享到群即可获取提示'],
    levelHelpBySelfIncreaseArray: ['求助群友，看看你最聪明的好友\n他的智商能否帮你过关', '分享到群即可获得答案'],
    successButOldWXOpenGIDTodayIncreaseArray: ['频繁分享到一个群影响不好哦', '同一个群一天限分享一次\n请分享到不同群'],
    failIncreaseArray: ['分享失败，您得不到帮助', '分享失败，分享到群才可以获取答案'],
  },

  /** A level's own share line. Whoever holds the levels' texts sets this. */
  shareText: (_level: number): string | undefined => undefined,

  /** Keeps the cards' pictures with the host, so that later launches share them at once. */
  keepPictures() {
    if (!isWeChatForm() || ProductConfig.UseUpstairsPartnerSdk) return;
    const { files } = host;
    const failed = (error: Result) => console.error('分享图片缓存失败', error);
    for (const [index, card] of cards.entries()) {
      const { address } = card;
      const path = `${files.userFolder}/ShareImage_${index}`;
      /** Tells which picture that is: another version may have another one. */
      const label = `${path}_address`;
      const keep = () => {
        card.file = path;
      };
      if (files.exists(path)) {
        keep();
        if (files.read(label) === address) continue;
      }
      files.download(host.wholeAddress(address), {
        fail: failed,
        success({ tempFilePath }) {
          card.file = tempFilePath;
          const saved = () => {
            keep();
            files.write(label, address);
          };
          files.save(tempFilePath, path, { success: saved, fail: failed });
        },
      });
    }
  },

  getRes() {
    const { title, address, file } = cards[++turn % cards.length];
    return { title, imageUrl: file ? (host.files.addressOf?.(file) ?? file) : host.wholeAddress(address) };
  },

  share(_kind?: string, _level?: number, callbacks?: ShareCallbacks) {
    if (!canShare()) return;
    shareMessage(ShareUtil.getRes(), callbacks);
  },

  shareLevelWithScreenshots(_kind: string, level: number, part: Box, callbacks?: ShareCallbacks) {
    if (!canShare()) return;
    ShareUtil.prepareShare(callbacks);
    shareMessage({ title: levelTitle(level), imageUrl: host.snapshot(part) }, callbacks);
  },

  /** Lets the host's own menu share the level that is being played. */
  show() {
    host.shareMenu(() => ({
      title: levelTitle(LevelOrderManager.getCurrentGameCurrentLevel()),
      imageUrl: host.snapshot(underTheBar, { width: 400, height: 500 }),
      videoTopics,
    }));
  },

  shareLastVideo(callbacks: Pick<Answers<{ videoId?: string }>, 'success' | 'fail'> = {}) {
    if (!isWeChatForm()) return;
    const cutTemplateId = OnlineConfig.Instance.shareVideoCutTemplateIdForDouyin;
    host.shareVideo(
      {
        videoPath: VideoRecorderManager.getLastVideoPath() ?? '',
        videoTopics,
        withVideoId: true,
        ...(cutTemplateId && { cutTemplateId }),
      },
      {
        success: result => (result.cancel ? callbacks.fail?.(result) : callbacks.success?.(result)),
        fail: callbacks.fail,
      },
    );
  },

  onShareSuccess(callbacks?: ShareCallbacks) {
    if (ShareUtil.HasJudgeCallback) callbacks?.success?.(WXOpenGID.NewOneToday);
  },
  onShareFail(callbacks?: ShareCallbacks, cancelled = true) {
    if (ShareUtil.HasJudgeCallback) callbacks?.fail?.(cancelled);
  },
  prepareShare: skip,
  onShareComplete: skip,
};
