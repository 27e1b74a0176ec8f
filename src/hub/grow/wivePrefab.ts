/*
 * Lets the player pick one of up to three doors and records whoever lives there. initWife draws
 * the people and shuts the doors, choose records the pick and then opens all doors in turn, and
 * offerMore brings the buttons. Another choice, earned by a video, goes back to initWife with
 * chosen still set, so the next pick replaces the last one instead of adding somebody. One index
 * links resultIDList, houses and layers, and canChoose lets a single pick through per draw.
 */
import { AudioManager, click } from '../../core/AudioManager.ts';
import { GameConfig } from '../../core/GameConfig.ts';
import { grow } from '../../core/grow.ts';
import { judgeUpgrade } from '../../core/judgeUpgrade.ts';
import { candidates, draw, groupB, isThere } from '../../core/recruits.ts';
import { call, on, scaleTo, sequence, show } from '../../engine/actions.ts';
import { bound } from '../../engine/bind.ts';
import { Component } from '../../engine/component.ts';
import { holds } from '../../engine/geometry.ts';
import { Label } from '../../engine/label.ts';
import { Node } from '../../engine/node.ts';
import { Panel } from '../../engine/panel.ts';
import type { Sheet } from '../../engine/pictures.ts';
import { entryOf, Sprite } from '../../engine/sprite.ts';
import { addressOf } from '../../engine/textures.ts';
import type { TouchEvent } from '../../engine/touches.ts';
import { AdUtils } from '../../utils/AdUtils.ts';
import { Analytics } from '../../utils/Analytics.ts';
import { earnByVideo, giveKeys } from '../../utils/rewards.ts';
import { Toast } from '../../utils/Toast.ts';
import { homeOf } from './companions.ts';
import { heroManager, type State } from './heroManager.ts';
import { wifeManager } from './wifeManager.ts';

const { Instance, AudioName } = AudioManager;
const { Instance: memory } = GameConfig;

/** From one door to the next. */
export const DOORS = 206;

const bounce = () => sequence(scaleTo(0.05, 0.94), scaleTo(0.15, 1.04), scaleTo(0.15, 1));

/**
 * Ids start at 1, the list at 0.
 */
const nameOf = (id: number) => grow.wife[id - 1].name;

/** Behind three doors live three people: whoever is found there would like to move in, and the player takes him home. */
export class wivePrefab extends bound(
  {
    mainLayer: Node,
    houseNodeArray: [Node],
    wifeLayerArray: [Node],
    btnLayer: Node,
    ok: Node,
    again: Node,
    hero: heroManager,
    hint: Label,
  },
  Component,
) {
  pictures: Sheet = {};
  closeCallBack = () => {};
  /** Opens this popup again for whoever has watched a video for another choice, but has left before it came. */
  chooseAgain = (_chosen: number | undefined, _hasLeft: () => void) => {};
  /** Who lives behind which door. */
  private resultIDList: number[] = [];
  /**
   * True from the end of a draw until a door is picked or the popup is left.
   */
  private canChoose = false;
  /** What this popup has put into the player's record; another choice takes its place. */
  chosen?: number;

  start() {
    this.initWife();
    this.mainLayer.on('touchend', this.choose);
    for (const house of this.houseNodeArray) house.run(bounce());
  }

  /** The doors are shut, and others live behind them. */
  private initWife() {
    if (this.isTooLate) return this.turnAway();
    // showWife and offerMore bring these back, one after the other.
    for (const node of [...this.wifeLayerArray, ...this.btnLayer.children]) node.active = false;
    this.changeHeroFrame(heroManager.State.shy);
    this.resultIDList = draw();
    // If two are drawn, the third door goes and mainLayer.x becomes (3 − 2) × 206 / 2 = 103.
    for (const [place, house] of this.houseNodeArray.entries()) house.active = place < this.resultIDList.length;
    // Fewer than three stand in the middle, too.
    this.mainLayer.x = ((this.houseNodeArray.length - this.resultIDList.length) * DOORS) / 2;
    for (const [place, id] of this.resultIDList.entries()) {
      const layer = this.wifeLayerArray[place];
      // The layer is still hidden, so the movements wait for onEnable, when showWife shows it.
      layer.getBelow(wifeManager)!.init(id, true, false, false, true);
      layer.getBelow(Label)!.text = nameOf(id);
    }
    // Sorts a copy, since the order of resultIDList is that of the doors. The hint thus names the
    // homes by the order of ids, not of doors, and the Set names a shared home once.
    const homes = new Set([...this.resultIDList].sort((one, other) => one - other).map(homeOf));
    this.hint.text = this.chosen
      ? `敲开一扇门，换下${nameOf(this.chosen)}`
      : `温馨提示：敲开一扇门，贤才就住进${[...homes].join('或')}`;
    this.canChoose = true;
  }

  /** Another tab may have been quicker. */
  private get isTooLate() {
    // Another choice replaces somebody, so it needs no free upgrade, but it too needs a candidate.
    return !candidates().count || !(this.chosen || judgeUpgrade.canUpGradeWife());
  }

  private turnAway() {
    Toast.show('慢了一步，贤才已经安家啦');
    this.leave();
  }

  private changeHeroFrame(state: State) {
    this.hero.init(memory.getCurrentHeroID(), () => this.hero.changeMouth(state));
  }

  private choose = ({ touch }: TouchEvent) => {
    const place = this.houseNodeArray.findIndex(house => holds(house.worldBox, touch.location));
    if (!this.canChoose || place < 0) return;
    // The record may have changed since the draw. A new draw puts somebody else behind the touched
    // door, so the id is read only after it.
    if (this.isTooLate || isThere(this.resultIDList[place])) this.initWife();
    const id = this.resultIDList[place];
    // After a new draw the popup may have turned the player away, or the door may be gone: with
    // two people left, place 2 has no id.
    if (!this.canChoose || id === undefined) return;
    this.canChoose = false;
    Instance.playEffectWX(AudioName.upgrade);
    this.changeHeroFrame(groupB.includes(id) ? heroManager.State.cry : heroManager.State.laugh);
    // Recorded before the doors open, so leaving during the animation loses nobody.
    this.keep(id);
    const others = [...this.resultIDList.keys()].filter(other => other !== place);
    const open = (other: number) => this.showWife(other, other === place);
    const tell = call(() => (this.hint.text = `${nameOf(id)}想住进${homeOf(id)}`));
    // If place 1 of three is picked, the order is 1, the hint, 0, 2, the buttons. The hint has to
    // be set before offerMore appends to it.
    this.node.run(sequence(open(place), tell, ...others.map(open), call(this.offerMore)));
  };

  /**
   * The first pick adds an entry, a later one overwrites it. chosen changes last, because the
   * overwriting needs the previous id.
   */
  private keep(id: number) {
    if (this.chosen) memory.changeLastWifeInfo(id, this.chosen);
    else memory.setWifeInfo(judgeUpgrade.getLastData().wifenum, id);
    this.chosen = id;
  }

  /** The door opens, and somebody steps out. */
  private showWife(place: number, selected: boolean) {
    // Plate and scale are set at once, while choose still puts its sequence together; only the
    // returned action waits for its turn.
    const layer = this.wifeLayerArray[place];
    const plate = entryOf(this.pictures, selected ? 'name.selected' : 'name.other', 'name');
    layer.find('name')!.get(Sprite)!.picture = addressOf(plate);
    layer.scale = 0;
    return sequence(on(this.houseNodeArray[place], bounce()), on(layer, sequence(show(), scaleTo(0.1, 1))));
  }

  private offerMore = () => {
    this.ok.active = true;
    this.again.active = candidates().count > 0;
    if (this.again.active) this.hint.text += '，再选一次就换别人';
  };

  onClickOK() {
    click();
    this.leave();
    AdUtils.showInterstitialAnyPlace();
  }

  /**
   * Shuts the doors to further touches first, then tells the opener, then closes the panel.
   */
  private leave() {
    this.canChoose = false;
    this.closeCallBack();
    this.node.get(Panel)!.close();
  }

  onClickAgain() {
    Analytics.event({ eventId: 'AdBtn_Vclick', extra: { GameSelectLevelUI_Unlock_Vclick: 1 } });
    click();
    // Decided when the video has been earned, not when it starts: if the popup is gone by then,
    // chooseAgain gets the last pick, so that it can be replaced, and giveKeys for a player who
    // has left.
    const earn = () => (this.node.destroyed ? this.chooseAgain(this.chosen, giveKeys) : this.initWife());
    earnByVideo('WivePrefab', earn, '中途退出视频\n无法进行重选');
  }
}
