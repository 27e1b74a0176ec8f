import {
  animate,
  between,
  display,
  drag,
  goTo,
  isOn,
  level,
  listen,
  Node,
  nothing,
  onto,
  pan,
  right,
  solved,
  tapDecoy,
  wrong,
} from '../../level/words.ts';

/** She trains with weights, and round the corner lies one that he can lift. */
export class LevelSorrel16_17 extends level({ mainLayer: Node, barbell: Node, boy: Node, girl: Node, sofa: Node }) {
  openTouch() {
    const { mainLayer, barbell, boy, girl } = this;
    pan(mainLayer, { within: between({ xMin: -340, xMax: 0 }) });
    tapDecoy(girl, this.sofa, boy);
    // It takes more than a seat beside her.
    listen(boy, { cancel: event => isOn(event, girl) && wrong(event) });
    const train = () => {
      solved();
      goTo(mainLayer, { x: 0, y: 0 });
      barbell.active = false;
      animate(boy, ['boy2', 'boy3'], 0.4, { repeatCount: 3 });
      this.after(1.2, () => {
        display(boy, 'boy4');
        display(girl, 'partner');
        right(this.node, 1.3);
      });
    };
    drag(barbell, onto(boy), train, { back: 'never', miss: nothing });
  }
}
