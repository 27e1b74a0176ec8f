import { Component } from './component.ts';
import type { Picture, Sheet } from './pictures.ts';
import { made, type Placing, type Plan } from './plan.ts';
import { addressOf, textures } from './textures.ts';

/** Shows a picture, stretched over its node; the node keeps its size whatever arrives. */
export class Sprite extends Component {
  private address = '';

  /** The picture's address; it is shown as soon as it is here. */
  get picture() {
    return this.address;
  }
  set picture(address: string) {
    this.address = address;
    if (address) textures.ask(address);
  }
}

const isPicture = (entry?: Picture | Sheet): entry is Picture => typeof entry?.path === 'string';

/** The sheet's entry of this name; 'head.happy' is "happy" in the group "head". */
export function pictureIn(sheet: Sheet, name: string, whose: string): Picture {
  let entry: Picture | Sheet | undefined = sheet;
  for (const part of name.split('.')) entry = isPicture(entry) ? undefined : entry?.[part];
  if (!isPicture(entry)) throw new Error(`${whose} shows a picture "${name}" that its sheet does not have`);
  return entry;
}

/** A node that shows an entry of the scene's sheet, as large as the entry unless the placing has a size. */
export const sprite = (name: string, picture: string, placing: Placing = {}, ...children: Plan[]) =>
  made(
    name,
    (node, sheet) => {
      const entry = pictureIn(sheet, picture, name);
      [node.width, node.height] = [entry.width, entry.height];
      node.attach(new Sprite()).picture = addressOf(entry);
    },
    placing,
    children,
  );
