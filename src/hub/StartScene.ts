import { click } from '../core/AudioManager.ts';
import { type Chapter, chapters, eachChapter, named } from '../core/chapters.ts';
import { GameConfig } from '../core/GameConfig.ts';
import { LevelOrders } from '../core/LevelOrder.ts';
import { LevelOrderManager } from '../core/LevelOrderManager.ts';
import { fetchLevel, levelAt } from '../core/levelAt.ts';
import { OnlineConfig } from '../core/OnlineConfig.ts';
import { ProductConfig } from '../core/ProductConfig.ts';
import { fadeOut, hide, sequence, show, wait } from '../engine/actions.ts';
import { attachScript, bound, maybe } from '../engine/bind.ts';
import { events } from '../engine/events.ts';
import { Label } from '../engine/label.ts';
import { Node } from '../engine/node.ts';
import { comingScene, isFetching, type Maker, openScene, prefabs, scenes } from '../engine/scenes.ts';
import { entryOf, Sprite } from '../engine/sprite.ts';
import { addressOf, fetchPictures } from '../engine/textures.ts';
import { playTime } from '../engine/timers.ts';
import type { TouchEvent } from '../engine/touches.ts';
import { OlbricAd } from '../host/OlbricAd.ts';
import { fetchOutcome } from '../level/outcome.ts';
import { fetchPanels, scriptOf } from '../level/panels/addPanel.ts';
import type { LevelTipsCards } from '../level/panels/LevelTipsCards.ts';
import { ResRequirer } from '../level/ResRequirer.ts';
import { Analytics } from '../utils/Analytics.ts';
import { AwemeUtil } from '../utils/AwemeUtil.ts';
import { Platform } from '../utils/Platform.ts';
import { sorry } from '../utils/Toast.ts';
import country from './country.svg';
import { askToEnter, chapterOf, tuneChapters } from './entry.ts';
import type { HubGifts } from './gifts/HubGifts.ts';
import { isFound, isOff } from './hiddenChapters.ts';
import { didNoticedVersion } from './notice.ts';
import { Padlock } from './Padlock.ts';
import { openPanel, putOver, wishOn } from './putOver.ts';
import { StartSceneStyle } from './StartSceneStyle.ts';
import { SubPackageManager } from './SubPackageManager.ts';

const { Instance: online, Status, Event } = OnlineConfig;

/** Seconds until the small print: its many letters would hold up the first picture. */
const BEFORE_SMALL_PRINT = 0.1;
/** Seconds for which the health advisory can be read. */
const ADVISORY = 1.5;

const KEYS = 'levels/LevelTipsCards';
/** Seconds for which what is still on its way keeps the next files waiting, at most. */
const PATIENCE = 3;
/** Seconds in which whatever else waits for the network can begin. */
const LULL = 0.2;

/** The last level of a chapter that the player may play. */
function lastUnlocked(chapter: Chapter) {
  const last = GameConfig.Instance[named('getLastLevel', chapter)]();
  return levelAt(Math.min(last, GameConfig[named('LevelCount', chapter)]), chapter);
}

/** The game opens here, and every way home leads here. */
export class StartScene extends bound(
  {
    fg: Sprite,
    whereTo: Label,
    info: Node,
    releaseVersion: Label,
    /** Chapters that come and go with the configuration, or that others look for. */
    ...eachChapter(() => ({ btnLevelOrder: maybe(Node) })),
  },
  ResRequirer,
) {
  /** Since the game was opened: the advisory was shown, and somebody has tried to log in. */
  static showInfo = false;
  static isCheckLogin = false;

  style!: StartSceneStyle;

  onLoad() {
    this.style = attachScript(this.node, new StartSceneStyle());
    this.refresh();
    this.untilGone(events.on(Event.Update, this.refresh));
  }

  /** What is shown depends on what is tuned, and on what the player has found. */
  refresh = () => {
    tuneChapters();
    const next = GameConfig.Instance.getLastLevel() > 1 && lastUnlocked(1);
    if (next) this.whereTo.text = `继续 第${LevelOrders.LevelOrder.getLevelByLevelClassFile(next)}关`;
    for (const lock of this.node.getAllBelow(Padlock)) lock.refresh();
    const onMarket = online.status === Status.OnMarket;
    for (const chapter of chapters) {
      const button = this[named('btnLevelOrder', chapter)];
      if (button) button.active = isFound(chapter) && !isOff(chapter) && onMarket;
    }
    this.style.moreOldLevelOrderBtns.parent!.active = onMarket;
    if (onMarket && !didNoticedVersion()) putOver(this, 'common/StartNotice/StartNotice', 1);
  };

  onStart() {
    OlbricAd.getInstance().initAd();
    Analytics.event({ eventId: 'View_show', extra: { MainUI_show: 1 } });
  }

  private addSmallPrint() {
    this.releaseVersion.text = `V ${ProductConfig.WXReleaseVersion}`;
    if (StartScene.showInfo) return;
    StartScene.showInfo = true;
    this.info.run(sequence(show(), wait(ADVISORY), fadeOut(0.5), hide()));
  }

  onReady() {
    this.after(BEFORE_SMALL_PRINT, this.addSmallPrint);
    putOver(this, 'StartSceneGrowSystem', 0);
    // It stands on the other, but needn't wait for it.
    if (GameConfig.Instance.getCurrentHeroID() < 1) fetchPanels('StartAnimation');
    if (ProductConfig.WXEnableDebug) putOver(this, 'HubTools', 2);
    // When the game opens the hub has the network to itself, then what most players want next, and then the rest.
    if (prefabs.at(KEYS)) this.bringMore();
    else this.oneByOne(this.fetchNext, this.fetchAround, this.bringMore);
  }

  /** Each when what was asked for before has come, and nothing else for a moment. */
  private oneByOne(...acts: (() => void)[]) {
    let since = playTime();
    let busy = since;
    const goOn = () => {
      const now = playTime();
      if (isFetching() && now - since < PATIENCE) busy = now;
      if (now - busy < LULL) return;
      busy = since = now;
      acts.shift()!.call(this);
      if (!acts.length) this.cancel(goOn);
    };
    this.every(0.05, goOn);
  }

  /** The level to which the large button leads. */
  private fetchNext() {
    const next = lastUnlocked(1);
    if (next) fetchLevel(next);
  }

  /** What stands around it. */
  private fetchAround() {
    fetchPanels('levels/LevelTopBar', 'levels/LevelTips');
  }

  /** All that it needs to its end. */
  private fetchWayOn() {
    this.fetchNext();
    this.fetchAround();
    fetchOutcome();
  }

  /** No banner stands on the hub. When the game opens there is none yet, nor what makes them. */
  private async hideBanner() {
    const { AdUtils } = await import('../utils/AdUtils.ts');
    AdUtils.hideBanner();
    AdUtils.setAutoRefreshBanner(false);
  }

  /** What else belongs here, and behind that the way to all other levels. */
  private bringMore() {
    this.hideBanner().catch(() => {});
    this.audioManager.Instance.playMusicWX(this.audioManager.AudioName.bg);
    putOver(this, 'HubGifts', 0);
    // The first one is soft, so that nobody waits for it.
    this.fg.picture = addressOf(entryOf(country, 'sharp', 'fg'));
    putOver<LevelTipsCards>(this, KEYS, 2, keys => {
      keys.setShowScene('startScene');
      keys.onOpen = () => void wishOn(this);
      SubPackageManager.onLoadSubPackOK(fault => fault || scenes.ask('LevelSelectSceneV2', this.fetchCards));
      this.fetchWayOn();
      // And last of all once more, for of all pictures those are kept that were asked for last.
      this.oneByOne(this.fetchWayOn);
    });
  }

  /** Without their pictures the levels of a chapter would be mere words at first. */
  private fetchCards(_fault?: Error, make?: Maker) {
    if (make) fetchPictures(scriptOf<ResRequirer>(make()).pictures);
  }

  /** Answers whether the player may enter the chapter, and only then makes it the current one. */
  handleClickLevelOrder(customEventData: string, onOK: () => void, onFail = () => {}) {
    askToEnter(this, chapterOf(customEventData), onOK, onFail, this.follow);
  }

  /** The gifts thank whoever follows the account; those that are still on their way ask for it when they come. */
  private follow = this.whileHere(() => {
    const gifts = this.node.find('HubGifts');
    if (gifts) scriptOf<HubGifts>(gifts).onClickFollowAweme();
    else AwemeUtil.openUserProile({});
  });

  /** To the levels of a chapter. */
  clickbt(_event: TouchEvent, customEventData: string) {
    this.begin();
    this.handleClickLevelOrder(customEventData, () => this.leaveFor('LevelSelectSceneV2'));
  }

  /** Straight to the last unlocked level of a chapter. */
  clickbt_fast_last(_event: TouchEvent, customEventData: string) {
    this.begin();
    this.handleClickLevelOrder(customEventData, () => {
      if (this.leaveFor(lastUnlocked(LevelOrderManager.getCurrentStartType()) ?? 'LevelSelectSceneV2'))
        Analytics.event({ eventId: 'NoAdBtn_Click', extra: { GamestartBtn_Click: 1 } });
    });
  }

  onClickVideoChapters() {
    this.begin();
    this.leaveFor('LevelOrderSelectSceneV2');
  }

  /** The films that most people like. */
  onClickRank() {
    click();
    openPanel(this, 'TopVideoLayer');
  }

  private begin() {
    this.audioManager.Instance.playEffectWX(this.audioManager.AudioName.clickOut);
    this.loginOnce();
  }

  /** Whoever is quicker than what logs him in is logged in with the next press. */
  private loginOnce() {
    if (StartScene.isCheckLogin || !Platform.isImplemented() || !ProductConfig.ServeDomainName) return;
    StartScene.isCheckLogin = true;
    Platform.loginDeveloperService({ onGetDeveloperServiceLoginInfo: { success: () => Platform.getUserInfo({}) } });
  }

  /** Tells whether that is news: further taps on the way there change nothing. */
  private leaveFor(scene: string) {
    if (scene === comingScene()) return false;
    SubPackageManager.onLoadSubPackOK(this.whileHere(fault => (fault ? sorry(fault) : openScene(scene))));
    return true;
  }
}
