/** A sheet of pictures beside a screen or level, as its table. */
declare module '*.svg' {
  const pictures: import('../engine/pictures.ts').Sheet;
  export default pictures;
}

/** What stands together under one name; it comes as one chunk. */
interface Parts {
  scene: import('../engine/plan.ts').Plan;
  script: new () => import('../engine/component.ts').Component;
  pictures: import('../engine/pictures.ts').Sheet;
}

/** Fetches what has this name; nothing for a name that nobody bears. */
type Shelf<Kind> = (name: string) => (() => Promise<Kind>) | undefined;

declare module 'virtual:levels' {
  export const levels: Shelf<Parts & { texts: import('../level/levelScene.ts').LevelTexts }>;
}

declare module 'virtual:screens' {
  export const screens: Shelf<Parts>;
}

declare module 'virtual:prefabs' {
  /** A prefab that only shows something has no script. */
  export const prefabs: Shelf<Omit<Parts, 'script'> & Partial<Parts>>;
}

/** Fetches what the first screen does without. */
declare module 'virtual:late' {
  export const theRest: () => Promise<typeof import('../launchTheRest.ts')>;
  export const sounds: () => Promise<typeof import('../../art/sounds/scores.ts')>;
  export const extras: () => Promise<typeof import('../host/browser/extras.ts')>;
}

declare module '*.css?inline' {
  const styles: string;
  export default styles;
}
