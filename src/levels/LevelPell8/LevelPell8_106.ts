import {
  type Act,
  decoy,
  display,
  drag,
  inTurn,
  level,
  Node,
  overlap,
  progress,
  right,
  wrong,
} from '../../level/words.ts';

/** A burning candle under a cup uses up the air in there, and the water climbs in by itself. */
export class LevelPell8_106 extends level({
  desk: Node,
  match: Node,
  fire_1: Node,
  water: Node,
  candle: Node,
  box_fire_2: Node,
  cup: Node,
  role: Node,
}) {
  openTouch() {
    const { match, fire_1, candle, box_fire_2, cup } = this;
    decoy(this.desk);
    const light: Act = event => {
      fire_1.active = true;
      if (box_fire_2.active || !(overlap(match, candle) || overlap(fire_1, box_fire_2))) return;
      box_fire_2.active = true;
      progress(event);
    };
    const putOut = () => {
      fire_1.active = false;
    };
    drag(
      [match, cup],
      () => box_fire_2.active && overlap(cup, candle),
      event => {
        putOut();
        cup.moveTo(candle.x, candle.y + 50);
        display(cup, 'cup_2');
        display(this.water, 'drained');
        display(this.role, 'amazed');
        box_fire_2.active = false;
        right(event, 1.55);
      },
      { moved: event => event.current === match && light(event), miss: inTurn(putOut, wrong) },
    );
  }
}
