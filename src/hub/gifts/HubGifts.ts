import { click } from '../../core/AudioManager.ts';
import { GameConfig } from '../../core/GameConfig.ts';
import { OnlineConfig } from '../../core/OnlineConfig.ts';
import { isThere } from '../../core/recruits.ts';
import { fadeIn, turnBy, wobble } from '../../engine/actions.ts';
import { bound } from '../../engine/bind.ts';
import { events } from '../../engine/events.ts';
import { Node } from '../../engine/node.ts';
import { Pastime } from '../../engine/pastimes.ts';
import { ResRequirer } from '../../level/ResRequirer.ts';
import { Analytics } from '../../utils/Analytics.ts';
import { AwemeUtil } from '../../utils/AwemeUtil.ts';
import { earnByVideo } from '../../utils/rewards.ts';
import { Toast } from '../../utils/Toast.ts';
import { EventRefreshWife, receive } from '../grow/companions.ts';
import { loadPrefab, WifeID } from '../grow/wive.ts';
import { hubOf, openPanel } from '../putOver.ts';
import { canExchange } from './exchange.ts';

const { Instance: memory } = GameConfig;
const { Instance: online, Status, Event } = OnlineConfig;

/** Who comes to those who watch a video. Where nobody can follow the game, its follower comes that way, too. */
const nextGuest = () =>
  [WifeID.StartSceneVideoButton, ...(AwemeUtil.isSupprot() ? [] : [WifeID.FollowAweme])].find(id => !isThere(id));

/**
 * What the hub gives away: to those who know a code, follow the game, watch a video, or have lost what they had. Whoever
 * has lost somebody can earn her again: it counts who is there, not the mark that she has come once.
 */
export class HubGifts extends bound(
  {
    exchange_in_StartScene: Node,
    light: Node,
    followAweme: Node,
    compensateStorageClearErrorBtn: Node,
    moreGamesBtnNode: Node,
    Btn_wifeVideo: Node,
  },
  ResRequirer,
) {
  /** Nobody touches a gift that can't be seen yet. */
  onLoad() {
    this.node.scale = 0;
    this.light.attach(new Pastime(() => turnBy(3, 360)));
    this.followAweme.attach(new Pastime(() => wobble(1.2, -15, 3)));
    this.refresh();
    this.untilGone(events.on(Event.Update, this.refresh), events.on(EventRefreshWife, this.refresh));
  }

  private refresh = () => {
    this.exchange_in_StartScene.active = canExchange();
    this.compensateStorageClearErrorBtn.active =
      online.status === Status.OnMarket && online.compensateStorageClearError;
    this.moreGamesBtnNode.active = online.peripheralShowMoreGame;
    this.Btn_wifeVideo.active = nextGuest() !== undefined;
  };

  onReady() {
    Object.assign(this.node, { scale: 1, opacity: 0 });
    this.node.run(fadeIn(0.3));
  }

  onStart() {
    AwemeUtil.checkFollowSate({
      success: this.whileHere(({ hasFollowed }) => this.onAwemeFollowSateChanged(false, hasFollowed)),
    });
  }

  /** Whoever follows the game gets to know somebody, once. */
  private onAwemeFollowSateChanged(announceRepeat: boolean, hasFollowed: boolean) {
    this.followAweme.active = true;
    if (!hasFollowed) return;
    if (!isThere(WifeID.FollowAweme)) loadPrefab(WifeID.FollowAweme, { onReceived: AwemeUtil.setReceivedReward });
    else if (announceRepeat) Toast.show('你已获得奖励，\n重复关注不可获得奖励');
  }

  onClickFollowAweme() {
    AwemeUtil.openUserProile({
      success: this.whileHere(({ hasFollowed }) => this.onAwemeFollowSateChanged(true, hasFollowed)),
    });
  }

  /** A guest comes to whoever has watched a video: she is there before she introduces herself, and stays whatever happens. */
  onClickVideo_wife() {
    Analytics.event({ eventId: 'AdBtn_Vclick', extra: { MainUI_GetRecruit_Vclick: 1 } });
    const guest = nextGuest() ?? WifeID.StartSceneVideoButton;
    const welcome = () => {
      receive(guest);
      memory.setStartSceneVideoBtnWifeReceive(1);
      loadPrefab(guest, { onLost: () => Toast.show('恭喜获得一位贤才') });
    };
    earnByVideo('WivePrefab', welcome, '中途退出视频\n无法领取');
  }

  onClickExchangeInStartScene() {
    click();
    openPanel(hubOf(this), 'LevelExchange');
  }

  onCompensateStorageClearErrorClickEventHandle() {
    openPanel(hubOf(this), 'StartCompensateStorageClearError');
  }
}
