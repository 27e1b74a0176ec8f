/*
 * Makes the plates that lead into the chapters. `chapterButton` picks one of two handlers of
 * `StartScene` by `goesOn`, then has `plate` draw the button, its title and whatever children it
 * was given, with a padlock for the chapter added last.
 */
import { type Chapter, LevelOrderTitle } from '../core/chapters.ts';
import { button, type Handler, methodsOf } from '../engine/button.ts';
import { label } from '../engine/label.ts';
import type { Placing, Plan } from '../engine/plan.ts';
import { sprite } from '../engine/sprite.ts';
import { chalk } from '../panels/pieces.ts';
import { Padlock } from './Padlock.ts';
import type { StartScene } from './StartScene.ts';

const its = methodsOf<StartScene>();

interface Look extends Placing {
  tone?: 'blue' | 'green' | 'violet';
  width?: number;
  /** Handed to the handler. */
  text?: string;
}

/** A coloured plate with a title. */
export const plate = (
  name: string,
  handler: Handler,
  title: string,
  { tone = 'blue', width = 192, ...placing }: Look,
  ...children: Plan[]
) =>
  button(
    name,
    handler,
    { picture: `chapter.${tone}`, slices: { left: 40, right: 40 }, size: [width, 88], ...placing },
    ...children,
    label('title', title, { ...chalk, fontSize: 32, at: [0, 5], size: [width - 28, 60] }),
  );

/** The way into a chapter: to its levels, or straight to the last unlocked one. */
export const chapterButton = (
  name: string,
  chapter: Chapter,
  look: Look & { goesOn?: boolean },
  ...children: Plan[]
) => {
  // The width gets its default here too, because the lock's place depends on it: 192 puts the lock
  // at x = 192 / 2 - 10 = 86.
  const { goesOn, width = 192, ...rest } = look;
  // `rest` comes after the text, so a `text` in `look` replaces `LevelOrder…`.
  return plate(
    name,
    goesOn ? its.clickbt_fast_last : its.clickbt,
    LevelOrderTitle[chapter],
    { width, text: `LevelOrder${chapter}`, ...rest },
    ...children,
    sprite('lock', 'lock', { at: [width / 2 - 10, 34], scale: 0.85, with: () => [new Padlock(chapter)] }),
  );
};
