import { blink } from '../../engine/actions.ts';
import {
  decoy,
  display,
  drag,
  goHome,
  goTo,
  inJest,
  knock,
  level,
  Node,
  nothing,
  onto,
  press,
  right,
  type TouchEvent,
  unlisten,
  wrong,
} from '../../level/words.ts';

/** He wants to be left alone. The tent hides him from his fans, and the rickety camera falls to pieces by itself. */
export class LevelSorrel7_129 extends level({
  monster: Node,
  base: Node,
  boyCheckNode: Node,
  camera1: Node,
  zombies: Node,
  blackLayer: Node,
}) {
  private isHidden = false;
  private isBroken = false;

  openTouch() {
    press(this.zombies, wrong);
    this.clickCamera1();
    this.clickMonster();
  }

  private clickCamera1() {
    const { camera1: camera, monster, blackLayer: flash } = this;
    const shoot = (event: TouchEvent) => {
      goHome(camera, 0);
      flash.run(blink(0.5, 2));
      wrong(event);
    };
    drag(camera, inJest(onto(monster)), shoot, { tap: nothing, miss: nothing });
    const fallApart = () => {
      unlisten(camera);
      decoy(camera);
      display(camera, 'camera2');
      camera.rotation = 0;
      this.isBroken = true;
      this.checkResult();
    };
    knock(camera, 5, fallApart, { counted: taps => (camera.rotation = 4 * taps) });
  }

  private clickMonster() {
    const { monster, base, boyCheckNode: tent } = this;
    const hide = () => {
      goTo(monster, tent, 0.12);
      this.isHidden = true;
      this.checkResult();
    };
    // The tent may also come to him, and takes him along.
    drag(base, onto(monster), () => {
      goHome(base, 0);
      hide();
    });
    drag(monster, onto(tent), hide, {
      miss: event => {
        this.isHidden = false;
        wrong(event);
      },
    });
  }

  private checkResult() {
    if (!this.isHidden || !this.isBroken) return;
    display(this.monster, 'relieved');
    display(this.zombies, 'puzzled');
    right(this.camera1);
    right(this.boyCheckNode);
  }
}
