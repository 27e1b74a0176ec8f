/** How far a picture is painted beyond its frame, in parts of its width and height. */
export type Overflow = [left: number, top: number, right: number, bottom: number];

/** Where a picture lies below the image host, and its size in design pixels. */
export interface Picture {
  path: string;
  width: number;
  height: number;
  /** Only where it has some: it is painted there, and counts nowhere. */
  overflow?: Overflow;
  /** Which squares of it are drawn on, a bit each, row by row from the top; in base64. Without it, all of them are. */
  drawn?: string;
}

/** How many squares lie along one side of a picture: they are about 8 pixels wide and high. */
export const squaresAlong = (length: number) => Math.max(1, Math.round(length / 8));

/** The pictures of one sheet by name; a dotted name stands in a group of its own. */
export interface Sheet {
  [name: string]: Picture | Sheet;
}

export const isPicture = (entry?: Picture | Sheet): entry is Picture => typeof entry?.path === 'string';

/** All of the sheet, those in groups too. */
export const picturesIn = (sheet: Sheet): Picture[] =>
  Object.values(sheet).flatMap(entry => (isPicture(entry) ? entry : picturesIn(entry)));
