import { jumpBy, scaleTo, together, turnTo } from '../../engine/actions.ts';
import { holds, type Point } from '../../engine/geometry.ts';
import {
  anywhere,
  decoy,
  display,
  drag,
  eachFrame,
  goHome,
  knock,
  level,
  Node,
  press,
  puzzled,
  resized,
  right,
  wrong,
} from '../../level/words.ts';

/** So many degrees the seesaw leans to one side. */
const LEANING = 18;

/** Her satchel outweighs any friend, so the seesaw is level only when nobody sits on it. */
export class LevelSorrel5_257 extends level({
  mainLayer: Node,
  balance: Node,
  plank: Node,
  sticker: Node,
  boy: Node,
  boyCheckNode: Node,
  phone: Node,
  girl1: Node,
  girl2: Node,
  girlCheckNode_1: Node,
  girlCheckNode_2: Node,
  bubble: Node,
}) {
  openTouch() {
    const { plank, boy, phone, girl1, girl2 } = this;
    decoy(phone);
    // No finger holds it level.
    press([this.balance, this.sticker], wrong);
    // He'd rather stay where he is.
    press(boy, event => (event.touch.isTap ? wrong : puzzled)(event));
    const dropPhone = () => phone.run(together(scaleTo(0.5, 1), jumpBy(0.5, 150, -150, 100)));
    knock(this.boyCheckNode, 5, dropPhone);

    const ride = (girl: Node, seat: Node, ground: Point) => drag(girl, anywhere, () => this.land(girl, seat, ground));
    ride(girl1, this.girlCheckNode_1, { x: -150, y: -396 });
    ride(girl2, this.girlCheckNode_2, { x: 145, y: -396 });
    eachFrame(() => {
      for (const girl of [girl1, girl2]) if (this.rides(girl)) girl.angle = -plank.angle;
    });
  }

  private rides(girl: Node) {
    return girl.parent === this.plank;
  }

  /** On the seesaw she takes her seat again, anywhere else she stands on the ground. */
  private land(girl: Node, seat: Node, ground: Point) {
    const { sticker } = this;
    const onPlank = resized(sticker.frame, 0, 130);
    if (holds(onPlank, sticker.localPoint(seat.worldPoint()))) {
      this.plank.add(girl);
      goHome(girl, 0);
      display(girl, girl.name);
    } else {
      this.mainLayer.add(girl);
      girl.position = ground;
      girl.angle = 0;
      display(girl, `${girl.name}down`);
    }
    this.checkResult();
  }

  private checkResult() {
    const { plank, bubble } = this;
    const [heavy, light] = [this.girl1, this.girl2].map(girl => this.rides(girl));
    bubble.active = heavy;
    plank.run(turnTo(0.2, heavy ? -LEANING : light ? LEANING : 0));
    if (!heavy && !light) right(plank);
  }
}
