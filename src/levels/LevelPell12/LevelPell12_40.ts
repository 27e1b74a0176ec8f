import { mirror, sequence, turnTo, wait } from '../../engine/actions.ts';
import { display, forAWhile, isTurned, level, listen, Node, nothing, right, swipe, turn } from '../../level/words.ts';

/** He is too tired to sit; turned by his head, he lies on the bench, whichever side he sinks to. */
export class LevelPell12_40 extends level({
  girl_1_1: Node,
  girl_2_1: Node,
  boy_1: Node,
  doubt_1: Node,
  doubt_2: Node,
}) {
  shouldDelayAutoStartRecord = true;

  openTouch() {
    const { girl_1_1, girl_2_1, boy_1, doubt_1, doubt_2 } = this;
    const [head, name] = boy_1.children;
    const wonder = (neighbour: Node, doubt: Node) => {
      display(neighbour, neighbour.name.replace(/1$/, '2'));
      doubt.active = true;
    };
    const nod = (neighbour: Node, doubt: Node, angle: number) => {
      forAWhile(1.5, [neighbour, doubt], () => wonder(neighbour, doubt));
      boy_1.stop();
      boy_1.angle = angle;
      boy_1.run(sequence(wait(1.5), turnTo(0, 0)));
    };
    // Whoever takes him by the head meanwhile leads him on from there.
    listen(head, { start: () => boy_1.stop() });
    swipe(boy_1, 'right', () => nod(girl_1_1, doubt_2, -20));
    swipe(boy_1, 'left', () => nod(girl_2_1, doubt_1, 20));

    turn(boy_1, nothing, {
      by: head,
      within: [270, 90],
      release: event => {
        const lies = isTurned(boy_1, [60, 90], [270, 300]);
        const isToTheRight = boy_1.rotation > 0;
        boy_1.rotation = 0;
        if (!lies) return;
        display(boy_1, 'boy_2');
        wonder(girl_1_1, doubt_2);
        wonder(girl_2_1, doubt_1);
        name.moveTo(-60, 90);
        if (isToTheRight) for (const each of [boy_1, name]) each.run(mirror());
        right(event, 2);
      },
    });
  }
}
