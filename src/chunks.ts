/** How often each file could not be had. */
const failures = new Map<string, number>();

/** Fetches a file of the built game by its name, after a failure anew. */
export const chunk = (name: string) => async () => {
  const failed = failures.get(name) ?? 0;
  try {
    // Some browsers remember that an address has failed: then it takes another one.
    return await import(/* @vite-ignore */ `./${name}.js${failed ? `?${failed}` : ''}`);
  } catch (fault) {
    failures.set(name, failed + 1);
    throw fault;
  }
};

/** There each level, screen and panel is a file of its own. */
export const chunks = (isThere: (name: string) => boolean) => (name: string) =>
  isThere(name) ? chunk(name) : undefined;

/** While developing, all of them stand in a list. */
export function listed<Load>(all: Record<string, Load>) {
  const loaders = new Map(Object.entries(all));
  return (name: string) => loaders.get(name);
}
