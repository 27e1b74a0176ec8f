import { type Act, display, dragDecoy, level, Node, press, right, wipe, wrong } from '../../level/words.ts';

/** Under the streamer's tiger paint is somebody whom he knows very well. */
export class LevelPell6_12 extends level({ tv: Node, man: Node, face: Node, collider: Node, photo: Node }) {
  openTouch() {
    const { tv, man, face, collider, photo } = this;
    press([tv, photo], wrong);
    dragDecoy(man);
    const recognised: Act = event => {
      face.opacity = 255;
      display(face, 'face2');
      display(man, 'caught');
      right(event);
    };
    wipe(face, recognised, { by: collider });
  }
}
