import { panelOn } from '../../level/panels/addPanel.ts';
import {
  askInVain,
  click,
  display,
  goTo,
  Keypad,
  level,
  Node,
  placeOf,
  press,
  right,
  solved,
  tap,
  wrong,
} from '../../level/words.ts';

/** Where the level screen shows the player's keys. */
const KEY = 'showButton-forLevelScene/porpTipsCardCount/iconExtTouchRect/icon';

/** No code is right. But there is a keyhole, and the player has had a key all along. */
export class Level_9 extends level({ box: Node, hole: Node, keys: Keypad }) {
  openTouch() {
    this.keys.changed = click;
    askInVain(this.keys);
    press(this.hole, wrong);
    this.every(0, this.lookForKey);
  }

  /** It comes with the panels around the level. */
  private lookForKey = () => {
    const icon = panelOn(this.node, 'levels/LevelTipsCards')?.node.find(KEY);
    if (!icon) return;
    this.cancel(this.lookForKey);
    const key = this.node.add(icon.copy(), 10 * this.tipsNodeLocalZOrder);
    const { x, y } = placeOf(icon);
    Object.assign(key, { name: 'key', x, y, opacity: 0, leastGrip: 80 });
    tap(key, () => this.unlock(key, icon));
  };

  private unlock(key: Node, icon: Node) {
    solved();
    icon.opacity = 0;
    key.opacity = 255;
    goTo(key, this.hole, 1);
    this.after(1, () => {
      // It isn't used up.
      key.active = false;
      icon.opacity = 255;
      for (const part of [this.keys.node, this.hole]) part.active = false;
      display(this.box, 'boxopen');
      right(this.box, 1.4);
    });
  }
}
