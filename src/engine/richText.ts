/*
 * Turns marked text into runs of one style each, which a label can then lay out and draw.
 */
import { Label, type WordStyle, write } from './label.ts';
import type { Run } from './lines.ts';
import { made, type Placing, type Plan } from './plan.ts';

const MARK = /<(color|size)=([^>]+)>|<\/(?:color|size)>/g;

/** A label whose text says `<color=red>…</color>` and `<size=32>…</size>`, one within the other if need be. */
export class RichText extends Label {
  /**
   * Cuts the text at its marks and gives each piece the style on top of a stack:
   * 'a<size=32>b</size>c' becomes a, b at 32 and c as before. A closing mark ends the innermost
   * style, whichever kind it names.
   */
  protected get runs(): Run[] {
    const { text, fontSize, bold } = this;
    const runs: Run[] = [];
    // The label's own style stays at the bottom; a surplus closing mark can't remove it.
    const styles: Run[] = [{ text: '', size: fontSize, bold }];
    let read = 0;
    const take = (end?: number) => runs.push({ ...styles.slice(-1)[0], text: text.slice(read, end) });
    for (const { 0: mark, 1: kind, 2: value, index } of text.matchAll(MARK)) {
      take(index);
      read = index + mark.length;
      if (kind === 'color') styles.push({ ...styles.slice(-1)[0], color: value });
      else if (kind === 'size') styles.push({ ...styles.slice(-1)[0], size: Number(value) || fontSize });
      else if (styles.length > 1) styles.pop();
    }
    take();
    return runs;
  }
}

/** Like `label`, with marks in the text: `richText('note', '还差<color=#f2604a>3</color>把钥匙')` */
export const richText = (name: string, text: string, placing: Placing & WordStyle = {}, ...children: Plan[]) =>
  made(name, node => write(node, text, placing, new RichText()), placing, children);
