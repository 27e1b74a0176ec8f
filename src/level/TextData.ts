import type { LevelTexts } from './levelScene.ts';

/** What the levels say, by their names. A level's words come with its other files. */
export const TextData = new Map<string, LevelTexts>();
