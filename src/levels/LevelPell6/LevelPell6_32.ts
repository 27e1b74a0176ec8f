import {
  answerCalls,
  display,
  drag,
  goTo,
  level,
  Node,
  overlap,
  press,
  right,
  solved,
  stayAt,
  stir,
  wrong,
} from '../../level/words.ts';

/** What she likes best comes running by itself, after what it likes best. */
export class LevelPell6_32 extends level({
  girl: Node,
  bag: Node,
  ring: Node,
  dogfood: Node,
  lipstick: Node,
  dog: Node,
}) {
  openTouch() {
    const { girl, bag, ring, dogfood, lipstick, dog } = this;
    press(girl, wrong);
    press(dog, () => stir(dog));
    const isServed = () => overlap(dogfood, girl) || overlap(dogfood, dog);
    answerCalls(dogfood, girl);
    drag([bag, ring, dogfood, lipstick], isServed, () => {
      solved();
      stayAt(dogfood, { x: -75, y: -40 }, 0.5);
      display(dog, 'running');
      goTo(dog, { x: -120, y: -40 }, 2);
      this.after(2, () => {
        display(dog, 'fed');
        display(girl, 'charmed');
        right(dog, 1.5);
      });
    });
  }
}
