/**
 * How the game's files come, and what happens when one doesn't. It may be lost on the way, or hang; a newer version may
 * have taken the place of this one with all its files; and many servers send their page for a file that isn't there yet,
 * which the browser then keeps under its name.
 *
 * All other scripts import the first one, by its name beside them. Wherever the page has it from, the game is the one that
 * they get (`main.ts`).
 *
 * 1. Whatever fails or hangs is asked for again, past what the browser has kept: the first script by the page itself, in
 *    `index.html`, all other scripts here, and pictures by `engine/textures.ts` and `engine/view/pictures.ts`.
 * 2. What nobody has to wait for is tried again later, by `engine/tryAgain.ts`: a picture behind its placeholder, the
 *    settings from the network, all that `launchTheRest.ts` does.
 * 3. Then only the page can help: it begins anew, in its newest version, where the player was. It does so when the game
 *    itself is missing, when he has asked for something (`sorry` in `utils/Toast.ts`), and when he does nothing on the hub
 *    (`renew` in `main.ts`); but not right after it has done so, nor where anything would be lost
 *    (`host/browser/freshStart.ts`), nor while a slow network may still bring the game. The second time it asks for
 *    the page under another address: a cache on the way may have kept the old one.
 * 4. Otherwise he hears that he may try again, and plays on with what is there. The hub always is: it comes with the first
 *    script.
 *
 * Only what `tools/parts.ts` writes imports this file: the lists of all levels, screens and panels.
 */

/** Seconds after which a file that hangs is asked for anew, and then counts as lost. */
const DOUBT = 8;
const PATIENCE = 20;
/** Seconds in which a gap in the network is mostly over. */
const GAP = 1;

const within = <Thing>(seconds: number, coming: Promise<Thing>) =>
  Promise.race([
    coming,
    new Promise<never>((_, fail) => setTimeout(fail, seconds * 1000, new Error('A file of the game hangs'))),
  ]);

/**
 * What can't be read may be one of the files that it imports: a server that is just being filled answers with its page
 * instead, and the browser may keep that.
 */
async function askForImportsAnew(file: string): Promise<unknown> {
  const script = await askAnew(new URL(file, import.meta.url));
  const imports = [...script.matchAll(/from"(.+?)"/g)].map(([, name]) => name);
  return Promise.all(imports.map(name => import(/* @vite-ignore */ name).catch(() => askForImportsAnew(name))));
}

/** How often each file was asked for in vain. */
const failures = new Map<string, number>();

/** Some browsers remember that an address has failed: then the file takes another one, and keeps it. */
function ask(file: string) {
  const count = failures.get(file);
  return import(/* @vite-ignore */ count ? `${file}?${count}` : file);
}

function askAgain(file: string) {
  failures.set(file, (failures.get(file) ?? 0) + 1);
  return ask(file);
}

/** One request may be lost. */
async function fetchTwice(file: string) {
  const first = ask(file);
  try {
    return await within(DOUBT, first);
  } catch {
    await new Promise(resolve => setTimeout(resolve, GAP * 1000));
    const second = askAgain(file).catch(() => askForImportsAnew(file).then(() => askAgain(file)));
    // Where only the network is slow, the first still comes.
    return within(
      PATIENCE,
      Promise.any([first, second]).catch(() => second),
    );
  }
}

/** Fetches a file of the built game by its name, once. */
export function chunk(name: string) {
  let file: unknown;
  return async () => {
    file ??= await fetchTwice(`./${name}.js`);
    return file;
  };
}

/** There each level, screen and panel is a file of its own. */
export const chunks = (isThere: (name: string) => boolean) => (name: string) =>
  isThere(name) ? chunk(name) : undefined;

/** While developing, all of them stand in a list. */
export function listed<Load>(all: Record<string, Load>) {
  const loaders = new Map(Object.entries(all));
  return (name: string) => loaders.get(name);
}
