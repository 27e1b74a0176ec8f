import {
  click,
  display,
  drag,
  goHome,
  goTo,
  inTurn,
  level,
  Node,
  onto,
  overlap,
  press,
  right,
  touching,
  unlisten,
  wrong,
} from '../../level/words.ts';

/** He is too shy to show his face. A mirror makes it worse, and paper only stays there with a strip of tape. */
export class LevelSorrel7_127 extends level({
  monster: Node,
  mouth: Node,
  mirror: Node,
  fracture: Node,
  paper: Node,
  tape: Node,
  monsterCheckNode: Node,
}) {
  openTouch() {
    const { monster, mirror, paper, tape, monsterCheckNode } = this;
    press(monster, wrong);
    const isSeen = () => overlap(mirror, monster) || (this.mouth.active && overlap(mirror, monsterCheckNode));
    drag(mirror, isSeen, () => this.scream(), { miss: inTurn(click, wrong, () => this.calmDown()) });
    drag([paper, tape], touching(paper, tape), () => {
      unlisten(paper);
      unlisten(tape);
      display(tape, 'strip');
      paper.add(tape);
      tape.moveTo(0, 54);
      goHome(paper, 0);
      drag(paper, onto(monster), () => this.cover());
    });
  }

  private scream() {
    const { mouth, mirror, fracture, monsterCheckNode } = this;
    goTo(mirror, monsterCheckNode, 0);
    if (mouth.active) return;
    fracture.active = mirror.state.isNotMove = true;
    this.after(0.4, () => {
      mirror.state.isNotMove = false;
      if (this.gameOver) return;
      mouth.active = true;
      display(fracture, 'fracture2');
    });
  }

  private calmDown() {
    display(this.fracture, 'fracture1');
    this.mouth.active = this.fracture.active = false;
  }

  private cover() {
    const { monster, paper } = this;
    goTo(paper, { x: monster.x - 4, y: monster.y + 104 }, 0.1);
    this.mouth.active = false;
    right(monster);
  }
}
