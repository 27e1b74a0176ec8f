import './scenery.ts';
import { chunk } from './chunks.ts';
import { chapterWith } from './core/builtInOrders.ts';
import { enterChapter } from './core/chapters.ts';
import { settings } from './core/settings.ts';
import { later } from './engine/later.ts';
import { openScene, sceneName } from './engine/scenes.ts';
import { keepIn } from './engine/store.ts';
import { keepPicturesAt } from './engine/textures.ts';
import { openView } from './engine/view/view.ts';
import { leadBackTo } from './engine/view/wayBack.ts';
import { browserHost } from './host/browser/browserHost.ts';
import { browserStore } from './host/browser/storage.ts';
import { host, useHost } from './host/host.ts';
import { launch } from './launch.ts';

/** While developing, `?scene=NAME` opens any level, in its chapter, and any screen or panel. */
const wanted = import.meta.env.DEV && new URLSearchParams(location.search).get('scene');

/** A browser may remember for good that it could not be had: the built game asks for it as it does for a level. */
const fetchTheRest: () => Promise<typeof import('./launchTheRest.ts')> = import.meta.env.DEV
  ? () => import('./launchTheRest.ts')
  : chunk('launchTheRest');

const HOME = 'StartScene';

/** Seconds after which a bad network is tried again. */
const NEXT_TRY = 5;

const launchTheRest = () =>
  void fetchTheRest().then(
    rest => rest.launchTheRest(),
    () => later(NEXT_TRY, launchTheRest),
  );

/** What the player has won in another tab shows when he comes back to the hub in this one. */
function followOtherTabs() {
  let isOutdated = false;
  addEventListener('storage', () => {
    isOutdated = true;
  });
  host.onShow(() => {
    if (isOutdated && sceneName() === HOME) openScene(HOME);
    isOutdated = false;
  });
}

const canvas = document.querySelector('canvas')!;
keepIn(browserStore);
keepPicturesAt(settings.imageHost);
useHost(browserHost(canvas));
openView(canvas, async path => (await import('../art/sounds/scores.ts')).soundOf(path), launchTheRest);
// Not in the module's own body: to name the line of whatever writes to the console, a browser reads that body once more,
// and here it is the whole game.
queueMicrotask(() => {
  launch();
  if (wanted) enterChapter(chapterWith(wanted) ?? 1);
  openScene(wanted || HOME, fault => {
    if (!fault) return;
    console.error('[scene]', fault);
    openScene(HOME);
  });
  leadBackTo(HOME);
  followOtherTabs();
});
