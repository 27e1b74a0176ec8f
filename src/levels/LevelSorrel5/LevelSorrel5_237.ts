import { decoy, display, drag, level, loose, Node, press, right, stayAt, touching, wrong } from '../../level/words.ts';

/** She has counted her sheep to sleep. What it snores would do her good. */
export class LevelSorrel5_237 extends level({
  window: Node,
  curtain: Node,
  bed: Node,
  girl: Node,
  sheep: Node,
  zzz: Node,
  zzzCheckNode: Node,
}) {
  openTouch() {
    const { girl, sheep, zzz } = this;
    decoy(this.window);
    press([this.bed, sheep], wrong);
    loose(this.curtain, { along: 'x' });
    drag(zzz, touching(this.zzzCheckNode, girl), () => {
      stayAt(zzz, { x: girl.x + 41, y: girl.y + 63 });
      display(girl, 'girl2');
      display(sheep, 'awake');
      right(girl);
    });
  }
}
