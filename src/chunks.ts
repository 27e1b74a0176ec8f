/** How often each file could not be had. */
const failures = new Map<string, number>();

const loader = (name: string) => async () => {
  const failed = failures.get(name) ?? 0;
  try {
    // Some browsers remember that an address has failed: then it takes another one.
    return await import(/* @vite-ignore */ `./${name}.js${failed ? `?${failed}` : ''}`);
  } catch (fault) {
    failures.set(name, failed + 1);
    throw fault;
  }
};

/** In the built game each level, screen and panel is a file that is found by its name, if it is one of those. */
export const chunks = (isThere: (name: string) => boolean) => (name: string) =>
  isThere(name) ? loader(name) : undefined;
