/*
 * Opens a popup over a node or the whole scene and gives its keys when the player accepts.
 * loadPrefab asks for the prefab, and once that has come, it sets the amount and the callback on
 * the new popup. Taking the keys books them, tells the caller and closes the popup, in that order.
 */
import { GameConfig } from '../../core/GameConfig.ts';
import { ProductConfig } from '../../core/ProductConfig.ts';
import { repeat, turnBy } from '../../engine/actions.ts';
import { bound } from '../../engine/bind.ts';
import { Label } from '../../engine/label.ts';
import { Node } from '../../engine/node.ts';
import { Panel } from '../../engine/panel.ts';
import { nodeAt, prefabs, stage } from '../../engine/scenes.ts';
import { adorn } from '../../panels/pieces.ts';
import { inKeys } from '../../utils/rewards.ts';
import { excuseDelay, sorry, Toast } from '../../utils/Toast.ts';
import { ResRequirer } from '../ResRequirer.ts';

interface Options {
  /** On which node it opens; otherwise on the whole scene. */
  parent?: Node;
  zIndex?: number;
  /** After the keys have been taken. */
  onReceived?: (popup: TipsCardsReceiver) => void;
  onAddToScene?: (popup: TipsCardsReceiver) => void;
  /** It can't be had just now. */
  onLost?: (fault?: Error) => void;
}

const PATH = 'common/TipsCardsReceiver/TipsCardsReceiver';
const NEARLY_IN_FRONT = 32667;

/** Hands out some keys at once. Who closes it instead gets none. */
export class TipsCardsReceiver extends bound({ tipsCardsReceiveCountLbl: Label, light: Node }, ResRequirer) {
  onReceived: Options['onReceived'];
  private count = 0;

  static loadPrefab(
    count = 1,
    { parent, zIndex = NEARLY_IN_FRONT, onReceived, onAddToScene, onLost = sorry }: Options = {},
  ) {
    prefabs.ask(PATH, (fault, make) => {
      // Without a maker the prefab couldn't be had; the caller's onLost hears of it, or else sorry
      // does.
      if (!make) return onLost(fault);
      const popup = (parent ?? nodeAt('Canvas') ?? stage()).add(make(), zIndex).get(TipsCardsReceiver)!;
      // Goes through the setter, which writes the label, so the popup has to be made and found
      // first.
      popup.tipsCardsReceiveCount = count;
      popup.onReceived = onReceived;
      onAddToScene?.(popup);
    });
    // The test is asked later, so a prefab that has come in the meantime needs no excuse.
    excuseDelay(() => prefabs.isAwaited(PATH));
  }

  get tipsCardsReceiveCount() {
    return this.count;
  }
  set tipsCardsReceiveCount(count: number) {
    this.count = count;
    this.tipsCardsReceiveCountLbl.text = `${ProductConfig.PropTipsCardName} × ${count}`;
  }

  onStart() {
    adorn(this.light, repeat(turnBy(2, 360)));
  }

  onClickReceive() {
    Toast.show(`恭喜获得${inKeys(this.count)}`, 2.3);
    GameConfig.Instance.addPropTipsCard(this.count);
    // The keys are booked by now and the popup is still open, so the callback can count on both.
    this.onReceived?.(this);
    this.onClickClose();
  }

  onClickClose() {
    this.node.get(Panel)!.close();
  }
}
