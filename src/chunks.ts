/** How often each file could not be had. */
const failures = new Map<string, number>();

/** Seconds after which a file that hangs is asked for anew, and after which it counts as lost. */
const DOUBT = 8;
const PATIENCE = 20;

/** Some browsers remember that an address has failed: then it takes another one. */
async function ask(name: string, patience: number) {
  const failed = failures.get(name) ?? 0;
  const tooLate = new Promise((_, fail) => setTimeout(fail, patience * 1000, new Error(`${name} doesn't come`)));
  try {
    return await Promise.race([import(/* @vite-ignore */ `./${name}.js${failed ? `?${failed}` : ''}`), tooLate]);
  } catch (fault) {
    failures.set(name, failed + 1);
    throw fault;
  }
}

/** Fetches a file of the built game by its name. One request may be lost: it is asked for twice. */
export const chunk = (name: string) => () => ask(name, DOUBT).catch(() => ask(name, PATIENCE));

/** There each level, screen and panel is a file of its own. */
export const chunks = (isThere: (name: string) => boolean) => (name: string) =>
  isThere(name) ? chunk(name) : undefined;

/** While developing, all of them stand in a list. */
export function listed<Load>(all: Record<string, Load>) {
  const loaders = new Map(Object.entries(all));
  return (name: string) => loaders.get(name);
}
