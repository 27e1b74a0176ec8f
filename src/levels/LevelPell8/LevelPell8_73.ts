import { animate, decoy, display, level, Node, right, tap, wrong } from '../../level/words.ts';

/** The mouse has three ways out. Whoever wants to catch it closes the other two. */
export class LevelPell8_73 extends level({ pipe_1: Node, pipe_2: Node, pipe_3: Node, errorColliders: Node }) {
  openTouch() {
    const { pipe_1, pipe_2, pipe_3, errorColliders } = this;
    const pipes = [pipe_1, pipe_2, pipe_3].map(({ children: [button, , mouse, , lid] }) => ({ button, mouse, lid }));
    for (const [place, { button, mouse, lid }] of pipes.entries()) {
      const others = [...pipes.slice(place + 1), ...pipes.slice(0, place)];
      tap(mouse, event => {
        const wayOut = others.find(pipe => !pipe.lid.active);
        if (!wayOut) {
          display(mouse, 'caught');
          return right(event);
        }
        mouse.active = false;
        wayOut.mouse.active = true;
        wrong(event);
      });
      const close = () => {
        if (mouse.active) animate(mouse, ['cheeky', 'mouse'], 2);
        else lid.active = !lid.active;
      };
      tap(button, close);
    }
    decoy(...errorColliders.children);
  }
}
