import { AudioManager, click } from '../../core/AudioManager.ts';
import { GameConfig } from '../../core/GameConfig.ts';
import { EventReloadedData, grow } from '../../core/grow.ts';
import { judgeUpgrade } from '../../core/judgeUpgrade.ts';
import { OnlineConfig } from '../../core/OnlineConfig.ts';
import { attachScript, bound } from '../../engine/bind.ts';
import { events } from '../../engine/events.ts';
import { Label } from '../../engine/label.ts';
import { Node } from '../../engine/node.ts';
import { store } from '../../engine/store.ts';
import { scriptOf } from '../../level/panels/addPanel.ts';
import { ResRequirer } from '../../level/ResRequirer.ts';
import { AdUtils } from '../../utils/AdUtils.ts';
import { Analytics } from '../../utils/Analytics.ts';
import '../eggs/elsewhere.ts';
import { hideCompanions } from '../eggs/hub.ts';
import { hideChapters } from '../gestures.ts';
import { hubOf, openPanel, PANELS, putOver, wishOn } from '../putOver.ts';
import { StartScene } from '../StartScene.ts';
import { EventRefreshWife } from './companions.ts';
import type { growSystemList } from './growSystemList.ts';
import { heroManager, type State } from './heroManager.ts';
import { houseManager } from './houseManager.ts';
import type { StartAnimation } from './StartAnimation.ts';
import { StartSceneGrowSystemStyle } from './StartSceneGrowSystemStyle.ts';
import type { upgradeHeroPrefab } from './upgradeHeroPrefab.ts';
import type { upgradeHousePrefab } from './upgradeHousePrefab.ts';
import type { wifeOtherLayerLocker } from './wifeOtherLayerLocker.ts';
import type { wifeSystemList } from './wifeSystemList.ts';
import type { wivePrefab } from './wivePrefab.ts';

const { Instance, AudioName } = AudioManager;
const { Instance: memory } = GameConfig;
const { Instance: online, Status } = OnlineConfig;

const folder = 'common/GrowSystem/prefab';

/** Kept once the pavilion is built. */
const PAVILION = 'WifeLayerOtherCanShow';

/** Seconds for which a new house waits for them. */
const FOR_BUILDERS = 2;

const play = (sound: keyof typeof AudioName) => Instance.playEffectWX(AudioName[sound]);

/** The middle of the hub: the hero, his house, and who lives with him. */
export class StartSceneGrowSystem extends bound(
  {
    hero: heroManager,
    house: houseManager,
    roleLayer: Node,
    heroNameLabel: Label,
    tipsLabel: Label,
    btn_House: Node,
    btn_hero: Node,
    btn_wife: Node,
    wifeLayer: Node,
    startLight: Node,
    startAnimation: Node,
    'wifeLayer(other)': Node,
  },
  ResRequirer,
) {
  style!: StartSceneGrowSystemStyle;

  onLoad() {
    this.style = attachScript(this.node, new StartSceneGrowSystemStyle());
    const { showBtn } = this.resUtils.startSceneGrowSystem.wifeLayerOther;
    this.setNetWorkSpriteImage(showBtn, this['wifeLayer(other)']);
    this.untilGone(
      events.on(EventReloadedData, this.onReloadData),
      events.on(OnlineConfig.Event.Update, this.showPavilion),
      events.on(EventRefreshWife, this.refreshWife),
      events.on('clickWife', this.eventClickWife),
    );
  }

  onStart() {
    // The network brings first what is asked for first.
    this.onStartWithStartAnimation();
    this.house.init(memory.getCurrentHouseID());
    this.refreshWife();
    this.showPavilion();
    const hub = this.node.parent!.get(StartScene);
    if (!hub) return;
    hideChapters(hub);
    hideCompanions(hub);
  }

  private showPavilion = () => {
    this['wifeLayer(other)'].active = online.status === Status.OnMarket;
  };

  /** What the player may do now, and what comes next. */
  onReloadData = () => {
    const { btn_hero, btn_House, btn_wife } = this;
    // Nobody rises from within a stone.
    btn_hero.active = this.roleLayer.active && judgeUpgrade.canUpGradeHero();
    btn_House.active = judgeUpgrade.canUpGradeHouse();
    btn_wife.active = judgeUpgrade.canUpGradeWife();
    this.changeTipsLabel();
  };

  /** It stands where the hero's button comes, and waits with him in his stone. */
  changeTipsLabel() {
    this.tipsLabel.text = judgeUpgrade.getTipsLabel().tipsString;
    this.tipsLabel.node.active = this.roleLayer.active && !this.btn_hero.active;
  }

  /** A new player frees the hero from a stone; whoever has won a level without that finds him in his first rank. */
  onStartWithStartAnimation() {
    if (memory.getCurrentHeroID() < 1 && memory.getLastLevel() > 1) memory.setCurrentHeroID(1);
    if (memory.getCurrentHeroID() > 0) return this.showHero();
    this.roleLayer.active = false;
    // He is dressed by the time when the stone breaks.
    this.hero.init(1);
    putOver<StartAnimation>(this, 'StartAnimation', 0, animation => {
      this.startAnimation.add(animation.node);
      this.startLight.add(animation.glory);
      animation.onBroken = () => {
        memory.addCurrentHeroID(judgeUpgrade.getLastData().hero);
        this.roleLayer.active = true;
        this.showHero();
        this.onReloadData();
      };
    });
  }

  private showHero() {
    const id = memory.getCurrentHeroID();
    this.changeHeroNameLabel(id);
    this.changeHeroFrame(id, heroManager.State.default);
  }

  changeHeroNameLabel(id: number) {
    this.heroNameLabel.text = grow.nameData[id - 1].name;
  }

  changeHeroFrame(id: number, state: State, shown = () => {}) {
    this.hero.init(id, () => {
      this.hero.changeMouth(state);
      shown();
    });
  }

  onClickHero() {
    this.openList('hero');
  }

  onClickHouse() {
    this.openList('house');
  }

  private openList(ladder: Parameters<growSystemList['fill']>[0]) {
    click();
    openPanel<growSystemList>(hubOf(this), 'growSystemList', list => list.fill(ladder));
  }

  onClick_upgradeHero() {
    play('upgrade');
    const show = (popup: upgradeHeroPrefab) => {
      popup.shade.active = true;
      popup.showDelay(0.01);
      popup.onDestroyCallback = this.whileHere(() => {
        this.showHero();
        this.onReloadData();
        // After a level, the result brings it when its sentence has been read.
        AdUtils.showInterstitialLevelPlayedResultWin();
      });
    };
    openPanel(hubOf(this), `${folder}/upgradeHeroPrefab`, show);
  }

  onClick_upgradeHouse() {
    play('build');
    const isAddSuccess = memory.addCurrentHouseID(judgeUpgrade.getLastData().house);
    console.log('isAddSuccess ==>', isAddSuccess);
    if (!isAddSuccess) return;
    // The builders do one thing after the other.
    this.btn_House.active = false;
    this.after(1, this.onReloadData);
    let isShown = false;
    const showHouse = () => {
      isShown = true;
      this.house.init(memory.getCurrentHouseID());
    };
    const show = ({ mainLayer }: upgradeHousePrefab) => {
      mainLayer.position = this.house.node.position;
      this.cancel(showHouse);
      // By then the dust hides the old one.
      this.after(0.5, showHouse);
      this.after(1, AdUtils.showInterstitialAnyPlace);
    };
    // It is his, also when the builders can't be had in time.
    this.after(FOR_BUILDERS, showHouse);
    putOver(hubOf(this), `${folder}/upgradeHousePrefab`, PANELS, show, showHouse, () => !isShown);
  }

  onClick_wive() {
    click();
    this.recruit();
  }

  /** Who has paid for another choice may have left the hub before it came. */
  private chooseAgain: wivePrefab['chooseAgain'] = (chosen, hasLeft) =>
    this.node.destroyed ? hasLeft() : this.recruit(chosen);

  private recruit(chosen?: number) {
    const prepare = (popup: wivePrefab) => {
      Object.assign(popup, { chosen, closeCallBack: this.refreshWife, chooseAgain: this.chooseAgain });
      Analytics.event({ eventId: 'View_show', extra: { RecruitUI_show: 1 } });
    };
    openPanel(hubOf(this), `${folder}/wivePrefab`, prepare);
  }

  /** Whoever is touched shows all of them. */
  eventClickWife = () => {
    const hub = hubOf(this);
    const kept = hub.node.find('wifeSystemList');
    if (!kept) return openPanel<wifeSystemList>(hub, 'wifeSystemList', list => list.onClickToShow());
    wishOn(hub);
    scriptOf<wifeSystemList>(kept).onClickToShow();
  };

  /** Into the pavilion, or to what builds it. */
  onClickShowWifeLayerOther() {
    click();
    if (store.getItem(PAVILION)) return this.enterPavilion();
    const prepare = (locker: wifeOtherLayerLocker) => {
      locker.onBuilt = () => {
        store.setItem(PAVILION, '1');
        this.onClickShowWifeLayerOther();
        Analytics.event({ eventId: 'View_show', extra: { TreasureUI_show: 1 } });
      };
    };
    openPanel(hubOf(this), 'wifeOtherLayerLocker', prepare);
  }

  /** Without its background, its people would walk about on the hub. */
  private enterPavilion() {
    const { background } = this.resUtils.startSceneGrowSystem.wifeLayerOther;
    openPanel(hubOf(this), 'wifeLayerOther', undefined, background);
  }

  /** Whoever has come from elsewhere needn't be recruited any more. */
  refreshWife = () => {
    this.style.refreshWifeImp();
    this.onReloadData();
  };
}
