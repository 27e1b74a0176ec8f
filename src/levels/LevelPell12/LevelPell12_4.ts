import { between, display, drag, level, Node, onto, overlap, pan, press, right, wrong } from '../../level/words.ts';

/** He is covered with paint, and the seats are clean; but she has blankets. */
export class LevelPell12_4 extends level({
  mainlayer: Node,
  girl: Node,
  clothes_1: Node,
  clothes_2: Node,
  clothes_3: Node,
  clothes_4: Node,
  man_1: Node,
  man_2: Node,
  sit_1: Node,
  sit_2: Node,
}) {
  openTouch() {
    const { mainlayer, girl, clothes_1, clothes_2, clothes_3, clothes_4, man_1, man_2, sit_1, sit_2 } = this;
    pan(mainlayer, { within: between({ xMin: -360, xMax: 0 }) });
    press(girl, wrong);

    const bare = new Set([clothes_3, clothes_4]);
    const covered = new Set<Node>();
    const layOn = (blanket: Node, picture: string) =>
      drag(
        blanket,
        thing => onto(...bare)(thing),
        (_, seat) => {
          blanket.active = false;
          display(seat, picture);
          seat.opacity = 255;
          bare.delete(seat);
          covered.add(seat);
        },
      );
    layOn(clothes_1, 'clothes_3');
    layOn(clothes_2, 'clothes_4');

    drag(
      man_1,
      man => onto(...covered)(man),
      (_, seat) => {
        man_1.active = false;
        sit_1.x += seat.x - clothes_3.x;
        sit_1.active = true;
        right(sit_1, 1.5);
      },
    );
    drag(
      man_2,
      () => covered.has(clothes_4) && overlap(man_2, clothes_4),
      () => {
        covered.delete(clothes_4);
        man_2.active = false;
        sit_2.active = true;
      },
    );
  }
}
