/*
 * Lets the player drag the area for using keys aside and tap what lies behind it. On load the
 * component either destroys its own node or sets up two listeners, one on the cover for the push
 * and one on its own node for the tap. The tap asks for one card, and the mark in storage is
 * written when that card is received, so a failed attempt can be repeated.
 */
import { AudioManager } from '../../core/AudioManager.ts';
import { GameConfig } from '../../core/GameConfig.ts';
import { LevelOrderManager } from '../../core/LevelOrderManager.ts';
import { OnlineConfig } from '../../core/OnlineConfig.ts';
import { Component } from '../../engine/component.ts';
import { sorry } from '../../utils/Toast.ts';
import { theLevel } from '../mechanics/acts.ts';
import { carrying, gripped } from '../mechanics/drag.ts';
import { listen } from '../mechanics/fingers.ts';
import { TipsCardsReceiver } from './TipsCardsReceiver.ts';

const { Instance: online, Status } = OnlineConfig;
const FOUND = 'ReceivedTipsCardsByTipsUseBtn';

/**
 * The conditions are looked at once, on load; a stored mark is enough to rule the egg out.
 */
const isHidden = () =>
  online.status === Status.OnMarket &&
  online.useEasterEgg2 &&
  LevelOrderManager.getCurrentStartType() === 2 &&
  theLevel().levelIndex >= online.easterEggStartLevel2.tipsCardsInTipsUseButton &&
  !GameConfig.Instance.getItem(FOUND);

/** In chapter 2 a key lies behind the place where keys are used, until it is found: two fingers push that aside. */
export class KeyEgg extends Component {
  onLoad() {
    // The return matters: no listeners are put on the cover once the node is destroyed.
    if (!isHidden()) return this.node.destroy();
    const cover = this.node.parent!.find('porpTipsCardNode')!;
    const push = carrying([cover]);
    let pushed = false;
    listen(
      cover,
      {
        start() {
          // Cleared at each new touch, or a plain tap after an earlier push would be stopped too.
          pushed = false;
        },
        move: gripped(cover, 2, event => {
          pushed = true;
          push(event);
        }),
        // Whoever pushes does not press what is on it.
        release: event => pushed && event.stop(),
      },
      { first: true, shared: true },
    );
    listen(this.node, { end: () => this.open() });
  }

  private open() {
    AudioManager.Instance.playEffectWX(AudioManager.AudioName.upgrade);
    // Hidden before the request, so that a second tap can't start another one.
    this.node.active = false;
    TipsCardsReceiver.loadPrefab(1, {
      onReceived: () => GameConfig.Instance.setItem(FOUND, '1'),
      onLost: this.whileHere(fault => {
        // Nothing was received, so the egg comes back for another try.
        this.node.active = true;
        sorry(fault);
      }),
    });
  }
}
