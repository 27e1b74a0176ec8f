import { Label, type WordStyle, write } from './label.ts';
import { lettersOf } from './letters.ts';
import { machine } from './machine.ts';
import { made, type Placing, type Plan, setGiven } from './plan.ts';
import { type Face, wear } from './sprite.ts';
import { type TouchEvent, touchKinds } from './touches.ts';

interface Writing {
  /** Shown while nothing is written. */
  placeholder?: string;
  /** In whole letters. */
  maxLength?: number;
}

/**
 * A line to write on. Its node tells "editingBegan", "textChanged", "editingReturn" and "editingEnded"; a text
 * that is set from code raises none of them.
 */
export class EditBox extends Label {
  ink: WordStyle['ink'] = '#6b4226';
  placeholder = '';
  maxLength = Number.POSITIVE_INFINITY;
  private leave?: () => void;

  get focused() {
    return this.leave !== undefined;
  }

  onLoad() {
    for (const kind of touchKinds) this.node.on(kind, (event: TouchEvent) => event.stop());
    this.node.on('touchend', () => this.focus());
  }

  onDisable() {
    this.leave?.();
    this.leave = undefined;
  }

  focus() {
    if (this.focused) return;
    this.leave = machine.write(this);
    this.node.emit('editingBegan', this);
  }

  typed(text: string) {
    const short = lettersOf(text).slice(0, this.maxLength).join('');
    if (!this.focused || short === this.text) return;
    this.text = short;
    this.node.emit('textChanged', this);
  }

  returned() {
    if (!this.focused) return;
    this.node.emit('editingReturn', this);
    this.left();
  }

  left() {
    if (!this.focused) return;
    this.onDisable();
    this.node.emit('editingEnded', this);
  }

  get words() {
    return this.text || this.placeholder;
  }
}

/**
 * `editBox('answer', { picture: 'field', placeholder: '请输入答案', maxLength: 6, fontSize: 36 })`
 */
export const editBox = (name: string, placing: Placing & Face & WordStyle & Writing, ...children: Plan[]) =>
  made(
    name,
    (node, sheet) => {
      wear(node, sheet, placing);
      const box = write(node, '', placing, new EditBox());
      setGiven(box, placing, 'placeholder', 'maxLength');
    },
    placing,
    children,
  );
