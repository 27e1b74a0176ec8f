import './scenery.ts';
import { extras, sounds, theRest } from 'virtual:late';
import { chapterWith } from './core/builtInOrders.ts';
import { chapters, enterChapter } from './core/chapters.ts';
import { settings } from './core/settings.ts';
import { comingScene, openScene, prefabs, sceneName, scenes } from './engine/scenes.ts';
import { keepIn } from './engine/store.ts';
import { keepPicturesAt } from './engine/textures.ts';
import { tryAgain } from './engine/tryAgain.ts';
import { openView } from './engine/view/view.ts';
import { leadBackTo } from './engine/view/wayBack.ts';
import { canStepBack } from './engine/wayOut.ts';
import { browserHost } from './host/browser/browserHost.ts';
import { onOtherTab } from './host/browser/storage.ts';
import { host, useHost } from './host/host.ts';
import { launch } from './launch.ts';
import { excuseDelay, regret } from './utils/Toast.ts';

const HOME = 'StartScene';
const HOUSEHOLD = 'StartSceneGrowSystem';

/** While developing, `?scene=NAME` opens any level, in its chapter, and any screen or panel. */
const wanted = import.meta.env.DEV && new URLSearchParams(location.search).get('scene');

/** The player does nothing that anything could interrupt. */
const isIdle = () => sceneName() === HOME && !comingScene() && !canStepBack();

/** Milliseconds in which the page begins anew without being asked no more than once: it may be in vain. */
const PEACE = 600_000;

/**
 * For want of something that comes by itself: the browser has kept a page whose files are no more, or has given up one of
 * them.
 */
function renew() {
  if (isIdle()) host.freshStart(begin => isIdle() && begin?.(HOME), PEACE);
}

function launchTheRest() {
  theRest().then(
    rest => {
      rest.launchTheRest();
      // Whoever plays on without a network, or in a version that has been replaced, has them at hand.
      extras().catch(() => {});
    },
    () => {
      tryAgain(launchTheRest);
      renew();
    },
  );
}

function watchPanels() {
  const { fetch } = prefabs;
  prefabs.fetch = path => {
    const panel = fetch(path);
    panel.catch(renew);
    return panel;
  };
}

/** What the player has won in another tab shows when he comes back to the hub in this one. */
function followOtherTabs() {
  let isOutdated = false;
  onOtherTab(() => {
    isOutdated = true;
  });
  host.onShow(() => {
    // Whoever looks at a panel keeps it, and sees the news when he comes back once more.
    if (sceneName() === HOME && canStepBack()) return;
    if (isOutdated && isIdle()) openScene(HOME);
    isOutdated = false;
  });
}

/** Where the player was when the page began anew by itself, or whatever is wanted while developing. */
function enterFirstScene() {
  const [place, chapter] = wanted ? [wanted, chapterWith(wanted)] : host.lastPlace().split(' ');
  const scene = place || HOME;
  enterChapter(chapters.find(known => known === Number(chapter)) ?? 1);
  const enter = () =>
    openScene(scene, fault => {
      if (!fault) return;
      regret(fault);
      openScene(HOME);
    });
  if (scene === HOME) return enter();
  // Companions hide everywhere: the household knows where, for which nobody but the hub would ask.
  scenes.ask(scene);
  prefabs.ask(HOUSEHOLD, () => sceneName() || comingScene() || enter());
  excuseDelay(() => prefabs.isAwaited(HOUSEHOLD));
}

function begin() {
  const canvas = document.querySelector('canvas')!;
  useHost(browserHost(canvas));
  keepIn(host.store);
  keepPicturesAt(settings.imageHost);
  openView(canvas, HOME, async path => (await sounds()).soundOf(path), launchTheRest);
  // Not in the module's own body: to name the line of whatever writes to the console, a browser reads that body once more,
  // and here it is the whole game.
  queueMicrotask(() => {
    launch();
    watchPanels();
    enterFirstScene();
    leadBackTo(HOME);
    followOtherTabs();
  });
}

/** From here all other scripts import this one. */
const theirs = new URL(/* @vite-ignore */ 'index.js', import.meta.url).href;
const isTheirs = () => 'isPassedOn' in globalThis || [...document.scripts].some(({ src }) => src === theirs);

/**
 * The page may have it from elsewhere: a server has sent the browser on, or something has put a query behind the address.
 * With theirs there would be two games, so only that one begins.
 */
if (import.meta.env.DEV || isTheirs()) begin();
else {
  Object.assign(globalThis, { isPassedOn: true });
  // It is this one after all where no tag has brought it.
  import(/* @vite-ignore */ theirs).then(() => 'tolvarin' in globalThis || begin());
}
