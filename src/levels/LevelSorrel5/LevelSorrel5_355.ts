import { call, jumpTo, moveTo, on, sequence, wait } from '../../engine/actions.ts';
import {
  between,
  decoy,
  display,
  goHome,
  isOut,
  level,
  Node,
  pan,
  right,
  settle,
  tap,
  wrong,
} from '../../level/words.ts';

/** A vet lives by his mouth, as everybody does who eats. Two fingers find the one patient who makes him run. */
export class LevelSorrel5_355 extends level({
  mainLayer: Node,
  home: Node,
  ghost: Node,
  man: Node,
  mouthCheckNode: Node,
}) {
  openTouch() {
    const { mainLayer, ghost } = this;
    settle(this.man);
    const look = () => isOut(ghost) || this.flee();
    pan(mainLayer, { fingers: 2, within: between({ xMin: -360, xMax: 0 }), moved: look });
    decoy(this.home, ghost, this.man);
    tap(this.mouthCheckNode, event => {
      if (mainLayer.state.isNotMove) return;
      display(this.man, 'eats');
      right(event);
    });
  }

  private flee() {
    const { mainLayer, man } = this;
    const comeBack = () => {
      goHome(man, 0);
      display(man, 'man1');
      mainLayer.state.isNotMove = false;
    };
    mainLayer.state.isNotMove = true;
    display(man, 'man2');
    wrong(this.node);
    const run = on(man, jumpTo(1.3, -340, -907, 300));
    mainLayer.run(sequence(wait(0.4), moveTo(0.4, 0, 0), run, wait(0.2), call(comeBack)));
  }
}
