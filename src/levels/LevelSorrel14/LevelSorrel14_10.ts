import {
  animate,
  between,
  click,
  display,
  drag,
  goTo,
  inTurn,
  level,
  Node,
  right,
  tap,
  touching,
  wrong,
} from '../../level/words.ts';

/** There is no water about, only two lonely clouds: where they meet, it rains. */
export class LevelSorrel14_10 extends level({
  axe: Node,
  barrel: Node,
  stone: Node,
  fire: Node,
  cloud1: Node,
  cloud2: Node,
  rain: Node,
  camper: Node,
}) {
  openTouch() {
    const { fire, cloud1, cloud2, rain } = this;
    const clouds = [cloud1, cloud2];
    tap([this.axe, this.barrel, this.stone, fire], wrong, { at: 'start' });
    drag(
      clouds,
      touching(cloud1, cloud2),
      inTurn(click, event => {
        right(event);
        for (const [index, cloud] of clouds.entries()) {
          display(cloud, 'dark');
          goTo(cloud, { x: index ? 84 : -84, y: cloud.y });
        }
        animate(rain, ['rain1', 'rain2', 'rain3'], 0.75, { wrapMode: 'loop' });
        rain.active = true;
        this.after(0.5, () => {
          display(fire, 'fire1');
          display(this.camper, 'asleep');
        });
      }),
      { along: 'x', within: between({ xMin: cloud1.x, xMax: cloud2.x }), back: 'never', miss: click },
    );
  }
}
