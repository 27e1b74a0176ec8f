import { display, fill, goTo, level, Node, overlap, pull, right, wrong } from '../../level/words.ts';

/** Three apples for three people, and one has to stay on the plate: so the last one gets the plate as well. */
export class LevelPell8_57 extends level({ roles: Node, bowl: Node, thumbs: Node }) {
  openTouch() {
    const { bowl, thumbs } = this;
    const people = [...this.roles.children];
    const apples = [...bowl.children];
    const given = fill(
      apples,
      people,
      event => {
        for (const apple of apples) {
          bowl.add(apple);
          display(apple, 'apple');
        }
        given.empty();
        wrong(event);
      },
      {
        glide: 0,
        placed({ current: apple }, person) {
          person.add(apple);
          // The hand holds it below the mouth.
          display(apple, `held_${people.indexOf(person) + 1}`);
          apple.moveTo(4, -2);
        },
      },
    );
    const isServed = (person: Node) => !given.has(person) && overlap(bowl, person.children[0]);
    pull(bowl, {
      within: () => given.size === 2,
      moved(event) {
        const last = people.find(isServed);
        if (!last) return;
        goTo(bowl, last.children[0]);
        bowl.add(thumbs);
        thumbs.active = true;
        display(thumbs, `thumbs_${people.indexOf(last) + 1}`);
        for (const [index, person] of people.entries()) display(person, `glad_${index + 1}`);
        right(event, 1.55);
      },
    });
  }
}
