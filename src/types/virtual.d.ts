/** A sheet of pictures beside a screen or level, as its table. */
declare module '*.svg' {
  const pictures: import('../engine/pictures.ts').Sheet;
  export default pictures;
}

/** What stands together under one name; it comes as one chunk. */
interface Parts {
  name: string;
  scene: import('../engine/plan.ts').Plan;
  script: new () => import('../engine/component.ts').Component;
  pictures: import('../engine/pictures.ts').Sheet;
}

declare module 'virtual:levels' {
  export interface LevelParts extends Parts {
    texts: import('../level/levelScene.ts').LevelTexts;
  }
  export const levels: Record<string, () => Promise<LevelParts>>;
}

declare module 'virtual:screens' {
  export type ScreenParts = Parts;
  export const screens: Record<string, () => Promise<ScreenParts>>;
}

declare module 'virtual:prefabs' {
  /** A prefab that only shows something has no script. */
  export type PrefabParts = Omit<Parts, 'script'> & Partial<Parts>;
  export const prefabs: Record<string, () => Promise<PrefabParts>>;
}

declare module '*.css' {}
