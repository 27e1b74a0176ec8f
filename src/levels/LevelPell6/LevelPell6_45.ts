import { type Act, almost, display, drag, goHome, level, Node, right, touching } from '../../level/words.ts';

/** What is to burn is written in the prompt, so the words themselves have to burn. */
export class LevelPell6_45 extends level({ text2: Node, light: Node, fire: Node, boots: Node, shoe: Node }) {
  openTouch() {
    const { text2, light, fire, boots, shoe } = this;
    const burn: Act = event => {
      text2.active = false;
      display(fire, 'full');
      goHome(fire, 0.4);
      right(event, 2);
    };
    drag([fire, light, boots, shoe], touching(fire, text2), burn);
    drag(text2, touching(fire, text2), burn, { tap: almost(text2) });
  }
}
