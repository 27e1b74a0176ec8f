import { EventKey } from '../../core/EventKey.ts';
import { GameConfig } from '../../core/GameConfig.ts';
import { Button } from '../../engine/button.ts';
import { Component } from '../../engine/component.ts';
import { events } from '../../engine/events.ts';
import { Label } from '../../engine/label.ts';
import type { Node } from '../../engine/node.ts';
import { entryOf, Sprite } from '../../engine/sprite.ts';
import { addressOf } from '../../engine/textures.ts';
import pieces from '../../panels/pieces.svg';
import { knowsAllTips } from './tips.ts';

const { Event, Instance } = GameConfig;

/** The keys that open tips, and a second kind that some builds sell. */
const purses = {
  tips: { count: Instance.getPropTipsCard, changed: Event.UpdatePropTipsCard },
  virtual: { count: Instance.getVirtualCoinkey, changed: Event.UpdateVirtualCoinKey },
};

/** Keeps its node true to the number of keys that the player has, and to the tips that these have opened. */
export class KeyCount extends Component {
  constructor(
    private readonly show: (node: Node, keys: number) => void,
    private readonly purse: keyof typeof purses = 'tips',
  ) {
    super();
  }

  private follow = () => this.show(this.node, purses[this.purse].count());

  onLoad() {
    for (const change of [purses[this.purse].changed, EventKey.TipsOpened])
      this.untilGone(events.on(change, this.follow));
  }

  onEnable() {
    this.follow();
  }
}

/** For the `with` of a label that tells the number. */
export const keysInWords = (words: (keys: number) => string, purse?: keyof typeof purses) => () => [
  new KeyCount((node, keys) => {
    node.get(Label)!.text = words(keys);
  }, purse),
];

/** For the `with` of the mark that says that the next tip costs a video. */
export const needsVideo = () => [
  new KeyCount((mark, keys) => {
    mark.active = keys === 0 && !knowsAllTips();
  }),
];

/** For the `with` of a button that uses keys; to read tips that are open takes none. */
export const needsKey = () => [
  new KeyCount((node, keys) => {
    node.get(Button)!.enabled = keys > 0 || knowsAllTips();
  }),
];

/** For the `with` of a pill that offers a tip: its mark tells whether that costs a key or a video, or nothing. */
export const tellsPrice = () => [
  new KeyCount((pill, keys) => {
    const mark = pill.named('icon')!;
    mark.active = !knowsAllTips();
    mark.get(Sprite)!.picture = addressOf(entryOf(pieces, keys > 0 ? 'icon.key' : 'icon.video', mark.name));
  }),
];
