import {
  decoy,
  display,
  dragDecoy,
  goTo,
  inSight,
  level,
  loose,
  Node,
  once,
  right,
  swipe,
  tap,
  unlisten,
} from '../../level/words.ts';

/** Newcomers in red, and none of them is famous yet: the reddest is the word itself. */
export class LevelSorrel5_290 extends level({
  title2: Node,
  boy: Node,
  ladyboy: Node,
  pants: Node,
  curtain1: Node,
  curtain2: Node,
  hambergur: Node,
  chips: Node,
}) {
  openTouch() {
    const { title2, curtain1, curtain2 } = this;
    decoy(this.boy, this.ladyboy);
    dragDecoy(this.hambergur, this.chips);
    const lift = once(
      () => (curtain2.active = false),
      () => this.dropCloak(),
    );
    swipe(curtain1, 'up', lift);
    swipe(curtain2, 'up', lift);
    tap(title2, event => {
      title2.color = '#ff0000';
      right(event);
    });
  }

  /** Behind the curtains he has only just begun to dress, over a green jumper. */
  private dropCloak() {
    const { curtain1, pants } = this;
    display(curtain1, 'curtain2');
    display(pants, 'pants2');
    goTo(pants, { x: -16.5, y: -180.7 }, 0);
    unlisten(curtain1);
    loose(curtain1, { fingers: 2, ...inSight });
  }
}
