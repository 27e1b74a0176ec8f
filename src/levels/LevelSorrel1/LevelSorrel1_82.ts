import { call, hide, sequence, show, turnBy } from '../../engine/actions.ts';
import {
  type Act,
  between,
  click,
  drag,
  goHome,
  goTo,
  isOn,
  level,
  Node,
  right,
  tap,
  wrongTap,
} from '../../level/words.ts';

/** Where the posts stand when there are three of them. */
const postYArr = [133, -1, -135];

/** Only two posts to like; but whoever pulls the feed down gets a new one. */
export class LevelSorrel1_82 extends level({
  loadSprite: Node,
  postArray: [Node],
  likeArray: [Node],
  postParent: Node,
  screen: Node,
}) {
  private isClickLikeCount = 0;

  openTouch() {
    const { postParent, likeArray } = this;
    // A finger may also pull the feed by a heart, so the feed hears of every tap on one.
    const tapped: Act = event => likeArray.some(like => isOn(event, like)) || wrongTap(event);
    // Wherever on the phone one pulls, the feed comes along.
    for (const by of [undefined, this.screen])
      drag(
        postParent,
        () => postParent.y <= -100,
        () => this.refresh(),
        { by, along: 'y', within: between({ yMin: -240, yMax: 0 }), tap: tapped, miss: click },
      );
    for (const like of likeArray) tap(like, () => this.like(like), { at: 'start' });
  }

  private like(heart: Node) {
    if (heart.opacity) return;
    heart.opacity = 255;
    if (++this.isClickLikeCount === 3) for (const each of this.likeArray) right(each);
  }

  private refresh() {
    const { postParent, postArray, screen } = this;
    const arrive = () => {
      postParent.state.isNotMove = false;
      for (const [index, post] of postArray.entries()) {
        post.active = true;
        goTo(post, { x: post.x, y: postYArr[index] });
      }
    };
    click();
    for (const each of [postParent, screen]) goHome(each);
    postParent.state.isNotMove = true;
    this.loadSprite.run(sequence(show(), turnBy(0.8, 1080), hide(), call(arrive)));
  }
}
