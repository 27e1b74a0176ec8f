import { moveBy, moveTo } from '../../engine/actions.ts';
import {
  animate,
  click,
  display,
  eachFrame,
  inTurn,
  level,
  lost,
  Node,
  nothing,
  overlap,
  right,
  type TouchEvent,
  tap,
  wield,
} from '../../level/words.ts';

/** Pixels a second. */
const RISE = 155;
/** From this height on hardly more than its thorns is in the frame, and it goes by itself. */
const OUTSIDE = 300;

/** The thorns have to go. What is taken off the balloon only lets it rise faster. */
export class Level_27 extends level({ hinder: Node, layer: Node, balloon: Node }) {
  hasMoreOpportunitiesPlay = false;
  private speed = RISE;

  openTouch() {
    const { hinder, layer, balloon } = this;
    const hanging = layer.children.slice(0, -1);
    layer.y = -759;
    eachFrame(seconds => {
      layer.y += this.speed * seconds;
      if (overlap(hinder, balloon)) this.burst();
    });

    const cut = ({ current }: TouchEvent) => {
      this.speed += 3 * RISE;
      const below = current === balloon ? hanging.length : hanging.indexOf(current) + 1;
      for (const part of hanging.splice(0, below)) part.run(moveBy(2, 0, -2400));
    };
    tap([...hanging, balloon], inTurn(click, cut));

    const free = (event: TouchEvent) => {
      if (hinder.y < OUTSIDE) return;
      hinder.run(moveBy(0.2, 0, 80));
      display(balloon, 'balloon_glad');
      layer.run(moveTo(1, 0, 40));
      right(event);
    };
    wield(hinder, free, { start: click, along: 'y', back: 'never', miss: nothing });
  }

  private burst() {
    for (const part of this.layer.children) if (part !== this.balloon) part.run(moveBy(1, 0, -1200));
    animate(this.balloon, ['bomb1', 'bomb2', 'bomb1', 'bomb2'], 1);
    lost(this.balloon, 2.15);
  }
}
