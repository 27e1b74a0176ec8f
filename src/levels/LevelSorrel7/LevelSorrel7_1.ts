import { call, sequence, turnTo } from '../../engine/actions.ts';
import { Label } from '../../engine/label.ts';
import { Sprite } from '../../engine/sprite.ts';
import { click, decoy, display, hold, inTurn, level, Node, once, press, right, wrong } from '../../level/words.ts';
import { Platform } from '../../utils/Platform.ts';

/** Where the three lots lie on the wheel, clockwise from its top. */
const LOTS = [0, -116, 116];

/** Father is too old, the brother too small and the third one a dog. The best archer is in the question. */
export class LevelSorrel7_1 extends level({
  title1: Node,
  champion: Node,
  brother: Node,
  father: Node,
  plank: Node,
  bt: Node,
  indicator: Node,
  icon: Node,
  nameLabel: Label,
}) {
  openTouch() {
    const { title1, brother, father, indicator, icon } = this;
    decoy(brother, father, this.plank);
    // Who wants to drag her name onto the wheel means her as well.
    const nominate = () => {
      title1.color = '#ff0000';
      right(title1);
      indicator.stop();
      indicator.rotation = LOTS[0];
      display(icon, 'heroine');
      display(father, 'relieved');
      display(brother, 'cheered');
      this.nameLabel.text = '阿朵';
    };
    press([title1, this.champion], nominate);
    const enlist = once(() => this.enlistPlayer());
    hold(this.bt, 1.5, inTurn(enlist, this.spin), { tooSoon: inTurn(click, this.spin) });
  }

  private spin = () => {
    const { indicator } = this;
    if (this.gameOver || indicator.running()) return;
    indicator.rotation %= 360;
    const lot = LOTS[Math.floor(Math.random() * LOTS.length)];
    indicator.run(
      sequence(
        turnTo(1.5, 3600 + lot),
        call(() => wrong(indicator)),
      ),
    );
  };

  /** Whoever keeps pressing volunteers, if the game knows who it is. */
  private enlistPlayer() {
    const { nickName, avatarUrl } = Platform.getUserInfo()?.userInfo ?? {};
    if (this.gameOver || !nickName || !avatarUrl) return;
    this.nameLabel.text = nickName;
    this.icon.get(Sprite)!.picture = avatarUrl;
  }
}
