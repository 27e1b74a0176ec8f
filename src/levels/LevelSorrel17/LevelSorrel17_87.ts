import { moveTo } from '../../engine/actions.ts';
import { between, click, display, drag, level, listen, Node, right, type TouchEvent } from '../../level/words.ts';

/** The handle unlocks the door, which then slides instead of swinging open. */
export class LevelSorrel17_87 extends level({ box: Node, door: Node, handle: Node }) {
  openTouch() {
    const { box, door, handle } = this;
    const closed = door.x;
    const isUnlocked = () => handle.rotation === 90;
    const rail = between({ xMin: closed, xMax: 256 });

    const turnHandle = (event: TouchEvent) => {
      // Whoever pulls the open door by its handle doesn't lock it.
      if (!event.touch.isTap && isUnlocked()) return;
      event.stop();
      click();
      if (door.x > closed + 5) return;
      handle.rotation = isUnlocked() ? 0 : 90;
      display(door, isUnlocked() ? 'unlocked' : 'door');
    };
    listen(handle, { release: turnHandle }, { shared: true });

    const open = () => {
      click();
      right(box);
      door.run(moveTo(0.3, 256, door.y));
    };
    drag(door, () => door.x >= 80, open, {
      along: 'x',
      within: (place, node) => isUnlocked() && rail(place, node),
      back: 'never',
      miss: click,
    });
  }
}
