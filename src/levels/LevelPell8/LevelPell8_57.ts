import { type Act, display, fill, goTo, inSight, level, Node, overlap, pull, right, wrong } from '../../level/words.ts';

/** Three apples for three people, and one has to stay on the plate: so the last one gets the plate as well. */
export class LevelPell8_57 extends level({ roles: Node, bowl: Node }) {
  openTouch() {
    const { bowl } = this;
    const people = [...this.roles.children];
    const apples = [...bowl.children];
    const isServed = (person: Node) => !given.has(person) && overlap(bowl, person.children[0]);
    // Whoever gets the plate may as well have it before the others get theirs.
    const serve: Act = event => {
      const last = given.size === 2 && people.find(isServed);
      if (!last) return;
      goTo(bowl, last.children[0]);
      for (const [index, person] of people.entries()) display(person, `glad_${index + 1}`);
      right(event, 1.55);
    };
    const given = fill(
      apples,
      people,
      event => {
        for (const apple of apples) bowl.add(apple);
        given.empty();
        wrong(event);
      },
      {
        glide: 0,
        placed(event, person) {
          person.add(event.current);
          event.current.moveTo(0, 0);
          serve(event);
        },
      },
    );
    pull(bowl, { ...inSight, moved: serve });
  }
}
