/** Where a picture lies below the image host, and its size in design pixels. */
export interface Picture {
  path: string;
  width: number;
  height: number;
  /** The corners of the convex shape around what is drawn, x and y of each, from the lower left; else it fills the picture. */
  outline?: number[];
}

/** The pictures of one sheet by name; a dotted name stands in a group of its own. */
export interface Sheet {
  [name: string]: Picture | Sheet;
}

export const isPicture = (entry?: Picture | Sheet): entry is Picture => typeof entry?.path === 'string';

/** All of the sheet, those in groups too. */
export const picturesIn = (sheet: Sheet): Picture[] =>
  Object.values(sheet).flatMap(entry => (isPicture(entry) ? entry : picturesIn(entry)));
