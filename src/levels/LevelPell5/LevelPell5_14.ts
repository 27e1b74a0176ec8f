import { display, drag, goTo, inArea, level, Node, overlap, right, wrongTap } from '../../level/words.ts';

/** A sun without its smile is the yolk of an egg, and a cloud is the white. */
export class LevelPell5_14 extends level({ cloud: Node, house: Node, sun: Node, face: Node, child: Node, plea: Node }) {
  openTouch() {
    const { cloud, house, sun, face } = this;
    const [walls] = house.children;
    const touchesEgg = (thing: Node) => overlap(thing, sun) || overlap(thing, cloud);
    const isFriedEgg = () => overlap(sun, cloud) && !touchesEgg(face) && !touchesEgg(walls);
    /** An egg that looks at her is no egg to eat. */
    const look = () => {
      const smiles = overlap(sun, cloud) && touchesEgg(face);
      this.plea.active = smiles;
      display(face, smiles ? 'afraid' : 'face');
    };
    const serve = () => {
      this.plea.active = false;
      display(face, 'face');
      goTo(sun, { x: cloud.x + 10, y: cloud.y - 5 });
      display(this.child, 'fed');
      right(cloud);
    };
    drag([cloud, house, sun, face], isFriedEgg, serve, {
      within: inArea,
      tap: wrongTap,
      back: 'never',
      miss: look,
    });
  }
}
