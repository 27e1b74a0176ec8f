import { display, drag, level, loose, Node, onto, press, right, wrong } from '../../level/words.ts';

/** He looks unlike his photo: there he wears what the doorkeeper has on today. */
export class LevelSorrel5_183 extends level({
  man: Node,
  chest: Node,
  desk: Node,
  hairDesk: Node,
  hairMan: Node,
  icon1: Node,
}) {
  openTouch() {
    const { man, desk, hairDesk, hairMan } = this;
    press([man, desk], wrong);
    loose(this.icon1, { fingers: 2, along: 'x' });
    drag(hairDesk, onto(hairMan, this.chest), () => {
      hairDesk.active = false;
      hairMan.opacity = 255;
      display(man, 'glad');
      display(desk, 'welcoming');
      right(hairMan);
    });
  }
}
