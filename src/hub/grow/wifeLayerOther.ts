import { grow } from '../../core/grow.ts';
import { everybody } from '../../core/recruits.ts';
import { call, moveTo, sequence, wait } from '../../engine/actions.ts';
import { bound } from '../../engine/bind.ts';
import { distance, type Point } from '../../engine/geometry.ts';
import { Label } from '../../engine/label.ts';
import { Node } from '../../engine/node.ts';
import { Panel } from '../../engine/panel.ts';
import { ResRequirer } from '../../level/ResRequirer.ts';
import { adorn } from '../../panels/pieces.ts';
import { exchanges } from '../gifts/exchange.ts';
import { livesInPavilion } from './companions.ts';
import { companion, wifeManager } from './wifeManager.ts';

/** Nobody walks into the walls. */
const WALLS = 150;
const BACK_WALL = 250;

/** So many places somebody looks at before going to one, and so far from the others is far enough. */
const CHOICE = 20;
const ROOM = 110;

/** The treasure pavilion from within: whoever doesn't live on the hub walks about here. */
export class wifeLayerOther extends bound(
  { background: Node, back: Node, scroll: Node, codes: Label, wifeOtherLayer: Node },
  ResRequirer,
) {
  /** Where everybody stands, or is on the way to. */
  private readonly places = new Map<Node, Point>();

  onLoad() {
    const { background, hideBtn } = this.resUtils.startSceneGrowSystem.wifeLayerOther;
    this.setNetWorkSpriteImage(background, this.background);
    this.setNetWorkSpriteImage(hideBtn, this.back);
    for (const [place, id] of everybody().entries()) if (livesInPavilion(id)) this.welcome(`wife_${place}`, id);
    const dragons = exchanges().filter(({ isOpen, isThere }) => isOpen && !isThere);
    const codes = dragons.map(({ id, code }) => `${grow.wife[id - 1].name}  ${code}`).join('\n');
    // As long as nobody lives here, the hub has a button that brings somebody.
    this.codes.text = codes || (this.places.size ? '' : '这里还空着呢，\n点首页的「贤才」请一位');
    this.scroll.active = this.codes.text !== '';
  }

  private welcome(name: string, id: number) {
    const { wifeOtherLayer: floor } = this;
    const root = floor.add(companion(name, { scale: 0.9, headLight: true })({}));
    const standBefore = () => (root.depth = Math.round(BACK_WALL - floor.height / 2 - root.y) - 1);
    root.on('positionChanged', standBefore);
    root.position = this.somewhere(root);
    root.get(wifeManager)!.init(id);
    this.walk(root);
  }

  /** Anywhere with room around it: in a full hall, they would hide each other. */
  private somewhere(root: Node): Point {
    const { width, height } = this.wifeOtherLayer;
    const between = (low: number, high: number) => low + (high - low) * Math.random();
    this.places.delete(root);
    const others = [...this.places.values()];
    const [{ place }] = Array.from({ length: CHOICE }, () => {
      const x = between(WALLS - width / 2, width / 2 - WALLS);
      const y = between(-height / 2, height / 2 - BACK_WALL);
      return { place: { x, y }, room: Math.min(ROOM, ...others.map(other => distance(other, { x, y }))) };
    }).sort((one, other) => other.room - one.room);
    this.places.set(root, place);
    return place;
  }

  private walk(root: Node) {
    const { x, y } = this.somewhere(root);
    adorn(
      root,
      sequence(
        moveTo(6 + 4 * Math.random(), x, y),
        wait(3 + 5 * Math.random()),
        call(() => this.walk(root)),
      ),
    );
  }

  onClickHideWifeLayerOther() {
    this.node.get(Panel)!.close();
  }
}
