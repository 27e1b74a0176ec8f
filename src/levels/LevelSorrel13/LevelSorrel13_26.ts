import { click, display, fill, goTo, level, Node, nothing, press, right, tapDecoy, wrong } from '../../level/words.ts';

/** 下雨天，留客天。留我不？留！ The note says so as soon as its three marks stand in the right gaps. */
export class LevelSorrel13_26 extends level({
  bg: Node,
  boy: Node,
  girl: Node,
  speech: Node,
  douHao: Node,
  juHao: Node,
  wenHao: Node,
  titleLayer: Node,
  boxNodeArr: [Node],
}) {
  openTouch() {
    const { boxNodeArr, boy, titleLayer } = this;
    tapDecoy(this.bg);
    press(boy, wrong);
    const gaps = [5, 11, 17].map(index => boxNodeArr[index].children[0]);
    const stays = () => {
      display(boy, 'stays');
      goTo(boy, { x: -34, y: boy.y }, 0.5);
      display(this.girl, 'serves');
      display(this.speech, 'welcome');
      right(titleLayer);
    };
    fill([this.douHao, this.juHao, this.wenHao], gaps, stays, {
      paired: true,
      home: 'start',
      placed: click,
      tap: nothing,
      miss: nothing,
    });
  }
}
