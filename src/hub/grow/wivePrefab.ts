import { AudioManager, click } from '../../core/AudioManager.ts';
import { GameConfig } from '../../core/GameConfig.ts';
import { grow } from '../../core/grow.ts';
import { judgeUpgrade } from '../../core/judgeUpgrade.ts';
import { candidates, draw, groupB } from '../../core/recruits.ts';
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
import { earnByVideo } from '../../utils/rewards.ts';
import { heroManager, type State } from './heroManager.ts';
import { wifeManager } from './wifeManager.ts';

const { Instance, AudioName } = AudioManager;
const { Instance: memory } = GameConfig;

/** From one door to the next. */
export const DOORS = 206;

const bounce = () => sequence(scaleTo(0.05, 0.94), scaleTo(0.15, 1.04), scaleTo(0.15, 1));

/** Behind three doors live three people: whoever is found there moves in. */
export class wivePrefab extends bound(
  {
    mainLayer: Node,
    houseNodeArray: [Node],
    wifeLayerArray: [Node],
    btnLayer: Node,
    ok: Node,
    again: Node,
    hero: heroManager,
  },
  Component,
) {
  pictures: Sheet = {};
  closeCallBack = () => {};
  /** Who lives behind which door. */
  private resultIDList: number[] = [];
  private canChoose = false;
  /** What this popup has put into the player's record; another choice takes its place. */
  private chosen?: number;

  start() {
    this.initWife();
    this.mainLayer.on('touchend', this.choose);
    for (const house of this.houseNodeArray) house.run(bounce());
  }

  /** The doors are shut, and others live behind them. */
  private initWife() {
    for (const node of [...this.wifeLayerArray, ...this.btnLayer.children]) node.active = false;
    this.changeHeroFrame(heroManager.State.shy);
    this.resultIDList = draw();
    for (const [place, house] of this.houseNodeArray.entries()) house.active = place < this.resultIDList.length;
    // Fewer than three stand in the middle, too.
    this.mainLayer.x = ((this.houseNodeArray.length - this.resultIDList.length) * DOORS) / 2;
    for (const [place, id] of this.resultIDList.entries()) {
      const layer = this.wifeLayerArray[place];
      layer.getBelow(wifeManager)!.init(id, true, false, false, true);
      layer.getBelow(Label)!.text = grow.wife[id - 1].name;
    }
    this.canChoose = true;
  }

  private changeHeroFrame(state: State) {
    this.hero.init(memory.getCurrentHeroID(), () => this.hero.changeMouth(state));
  }

  private choose = ({ touch }: TouchEvent) => {
    const place = this.houseNodeArray.findIndex(house => holds(house.worldBox, touch.location));
    const id = this.resultIDList[place];
    if (!this.canChoose || id === undefined) return;
    this.canChoose = false;
    Instance.playEffectWX(AudioName.upgrade);
    this.changeHeroFrame(groupB.includes(id) ? heroManager.State.cry : heroManager.State.laugh);
    this.keep(id);
    const others = [...this.resultIDList.keys()].filter(other => other !== place);
    const open = (other: number) => this.showWife(other, other === place);
    this.node.run(sequence(open(place), ...others.map(open), call(this.offerMore)));
  };

  /** A record that is full stays as it is. */
  private keep(id: number) {
    if (this.chosen) memory.changeLastWifeInfo(id);
    else memory.setWifeInfo(judgeUpgrade.getLastData().wifenum, id);
    if (memory.getWifeInfo().IDArray.at(-1) === id) this.chosen = id;
  }

  /** The door opens, and somebody steps out. */
  private showWife(place: number, selected: boolean) {
    const layer = this.wifeLayerArray[place];
    const plate = entryOf(this.pictures, selected ? 'name.selected' : 'name.other', 'name');
    layer.find('name')!.get(Sprite)!.picture = addressOf(plate);
    layer.scale = 0;
    return sequence(on(this.houseNodeArray[place], bounce()), on(layer, sequence(show(), scaleTo(0.1, 1))));
  }

  private offerMore = () => {
    this.ok.active = true;
    this.again.active = candidates().count > 0;
  };

  onClickOK() {
    click();
    this.closeCallBack();
    AdUtils.showInterstitialAnyPlace();
    this.node.get(Panel)!.close();
  }

  onClickAgain() {
    Analytics.event({ eventId: 'AdBtn_Vclick', extra: { GameSelectLevelUI_Unlock_Vclick: 1 } });
    click();
    earnByVideo(
      'WivePrefab',
      this.whileHere(() => this.initWife()),
      '中途退出视频\n无法进行重选',
    );
  }
}
