import { click, display, level, listen, Node, right, type TouchEvent, wrongTap } from '../../level/words.ts';

const HEARTS = 3;

/** Each of the four has another reason for its face. The only sad one comes when all hearts are lost. */
export class LevelSorrel16_6 extends level({ faceArr: [Node], heartArr: [Node], losePanel: Node, icon: Node }) {
  private heartCount = HEARTS;
  private picked = new Set<Node>();

  openTouch() {
    for (const face of this.faceArr) listen(face, { end: event => this.clickFace(face, event) });
  }

  private clickFace(face: Node, event: TouchEvent) {
    if (this.picked.has(face) || !this.heartCount) return;
    wrongTap(event);
    this.picked.add(face);
    display(face, `${face.name}_1`);
    this.showHearts(this.heartCount - 1);
    if (!this.heartCount)
      this.after(0.5, () => {
        this.losePanel.active = true;
      });
  }

  private showHearts(count: number) {
    this.heartCount = count;
    for (const [index, heart] of this.heartArr.entries()) heart.active = index >= HEARTS - count;
  }

  onClickRightIcon(event: TouchEvent) {
    click();
    display(this.icon, 'comforted');
    right(event);
  }

  onClickReturen() {
    if (this.gameOver) return;
    for (const face of this.picked) display(face, face.name);
    this.picked.clear();
    this.showHearts(HEARTS);
    this.losePanel.active = false;
  }
}
