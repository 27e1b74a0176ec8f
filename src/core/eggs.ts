type Egg = Record<string, (context: any) => unknown>;

const eggs = new Map<string, Egg>();

/** Whoever hides an easter egg says under which name, and what it does when it is called. */
export const hideEgg = (name: string, egg: Egg) => void eggs.set(name, egg);

/** Screens and levels call at their moments, whether or not anything is hidden there. */
export const callEgg = (name: string, moment: string, context?: unknown) => eggs.get(name)?.[moment]?.(context);
