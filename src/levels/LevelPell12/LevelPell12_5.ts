import { between, display, drag, level, Node, onto, pan, press, right, wrong } from '../../level/words.ts';

/** A stone lies on her heart. A scarf warms her, but the stone has to sink. */
export class LevelPell12_5 extends level({
  mainlayer: Node,
  water: Node,
  girl_1: Node,
  heart: Node,
  clothes: Node,
  collider_1: Node,
  collider_2: Node,
}) {
  private scarf = '';

  openTouch() {
    const { mainlayer, water, girl_1, heart, clothes, collider_1, collider_2 } = this;
    pan(mainlayer, { within: between({ xMin: -360, xMax: 0 }) });
    press(girl_1, wrong);
    drag(clothes, onto(girl_1), () => {
      clothes.active = false;
      this.scarf = '_warm';
      display(girl_1, 'girl_2');
    });
    drag(heart, onto(collider_1, collider_2), event => {
      heart.active = false;
      display(water, 'splash');
      display(girl_1, `glad${this.scarf}`);
      right(event, 1.5);
    });
  }
}
