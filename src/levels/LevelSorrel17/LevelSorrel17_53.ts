import { repeat, scaleTo, sequence } from '../../engine/actions.ts';
import { ask, click, display, Keypad, level, Node, right } from '../../level/words.ts';

const colors: Record<string, string> = {
  key0: '#5ab4f5',
  key1: '#ffffff',
  key2: '#ffb3d0',
  key3: '#ff6a55',
  key4: '#c99b72',
  key5: '#b4bccb',
  key6: '#b99bf0',
  key7: '#ffd93b',
  key8: '#ffac5c',
  key9: '#66cc5a',
};

/** He has forgotten the code of his case, but wears it from head to foot. */
export class LevelSorrel17_53 extends level({ boy: Node, box: Node, mainLayer: Keypad, ok: Node }) {
  openTouch() {
    for (const key of this.mainLayer.node.children) key.color = colors[key.name] ?? key.color;
    this.ok.run(repeat(sequence(scaleTo(0.3, 0.8), scaleTo(0.3, 1))));
    ask(this.mainLayer, 37009, spot => {
      click();
      right(spot, 2);
      this.mainLayer.node.active = false;
      display(this.box, 'open');
      display(this.boy, 'glad');
    });
  }
}
