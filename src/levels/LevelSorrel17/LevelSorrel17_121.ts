import { display, drag, goTo, level, Node, nothing, onto, right, tap, wrong } from '../../level/words.ts';

/** He trembles too much to play dead; a little stone helps him to a nap. */
export class LevelSorrel17_121 extends level({ bear: Node, checkNode: Node, man: Node, stone: Node }) {
  openTouch() {
    const { bear, checkNode, man, stone } = this;
    tap([bear, man], wrong, { at: 'release' });
    drag(
      stone,
      onto(checkNode),
      () => {
        goTo(stone, { x: 80, y: -335 });
        display(man, 'man2');
        display(bear, 'bored');
        right(man);
      },
      { miss: nothing },
    );
  }
}
