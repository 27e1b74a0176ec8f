/*
 * Plays the built game in a real browser and checks what a player would notice: scenes, stored
 * progress, videos, touches, lost networks and the change to a new version. Tests act through the
 * helpers of `playerOf`, and look into the running game through its global `tolvarin` where the
 * screen alone does not tell enough. Functions given to `page.evaluate` or `waitForFunction` run
 * inside the page, so whatever they need from the test is passed as an argument. Tests that use
 * `time` have to move the page's clock on themselves.
 */
import type { Page } from 'playwright-core';
import { expect, onTestFinished } from 'vitest';
import type { Touch, TouchEvent } from '../src/engine/touches.ts';
import type { openView } from '../src/engine/view/view.ts';
import { LevelPlayedResultType } from '../src/level/LevelPlayedResultType.ts';
import { openBrowser, type PageTime, playerOf } from '../tools/browser.ts';
import { inBrowser, openWindow, stopTime, test } from './inBrowser.ts';

/**
 * Exists only in the page. Code that runs in the test itself can't touch it; the declaration is
 * there for the types.
 */
declare const tolvarin: ReturnType<typeof openView>;

async function openHub(page: Page, time?: PageTime) {
  await page.goto('/');
  const player = playerOf(page, time);
  // The hub counts as open once this button is seen. Pictures may still be on their way then, so
  // tests that need them wait for those separately.
  await player.sees('button3');
  return player;
}

inBrowser('the built game in a browser', () => {
  test('leads with a mouse from the hub to the levels and back, and goes on there', async ({ page }) => {
    const { tap, drag, sees, rests } = await openHub(page);
    await sees('stone');
    await tap('stone');
    await sees('hero');
    // Being visible is not enough: a move made before the node listens for both the start and the
    // end of a touch would be lost.
    const ready = (name: string) =>
      page.waitForFunction(name => tolvarin.nodeAt(name)?.hears('touchstart', 'touchend'), name);
    const solve = async (name: string, move: () => Promise<unknown>, leaveBy: string) => {
      await ready(name);
      await move();
      await rests(leaveBy);
      await tap(leaveBy);
    };
    await tap('button3');
    await solve('baby', () => tap('baby'), 'traitFunctionV2Next');
    await solve('meat', () => drag('meat', 'fire'), 'ok');
    await rests('traitFunctionV2Next');
    await tap('traitFunctionV2Next');
    await solve('cabbage', () => tap('cabbage'), 'home');
    await sees('btn_House');

    await page.reload();
    await sees('button3');
    // Three levels were solved, so the fourth is next. It is read after the reload, when only the
    // store can still know it.
    expect(await page.evaluate(() => localStorage.getItem('lastLevel2'))).toBe('4');
    await tap('button3');
    await sees('levelIndexRichText');
    await sees('showButton-forLevelScene');
    await tap('showButton-forLevelScene');
    await page.waitForFunction(() => tolvarin.nodeAt('LevelTipsCards/container')!.active);
    // Going back closes the open tips first and leaves the level as it is. Escape then leads to
    // the choice of levels, and one more step back to the hub.
    await page.goBack();
    await page.waitForFunction(() => !tolvarin.nodeAt('LevelTipsCards/container')!.active);
    await page.keyboard.press('Escape');
    await sees('range_1');
    await page.goBack();
    await sees('button3');
  });

  test('has nothing to complain about on a plain web server', async ({ page }) => {
    const complaints: string[] = [];
    page.on('console', line => line.type() === 'error' && complaints.push(line.text()));
    const single: string[] = [];
    // Matches single pictures only. The bundles end in `.pictures`, which has neither ending, and
    // so are not counted.
    page.on('request', request => /(png|jpg)\b/.test(request.url()) && single.push(request.url()));
    const { tap, sees, seesAll } = await openHub(page);
    await sees('stone');
    // All that a new player sees there has come in the page's two files of pictures.
    expect(single.filter(url => !url.endsWith('/icon.png'))).toEqual([]);
    // Gives whatever the hub still does after its first picture three seconds to complain.
    await page.waitForTimeout(3000);
    await tap('button');
    await sees('range_1');
    await tap('range_1');
    await sees('level_1');
    await tap('level_1');
    await sees('baby');
    await seesAll();
    expect(complaints).toEqual([]);
  });

  test('opens the older chapters also while the pictures of the hub keep everybody waiting', async ({ page }) => {
    // The handler neither answers nor aborts, so the request hangs for as long as the page lives.
    await page.route(/first\.pictures$/, () => {});
    const { sees } = await openHub(page);
    await sees('button(LevelOrderMoreOld)');
  });

  test('gets its settings from the network also when the first try was in vain', async ({ page }) => {
    let tries = 0;
    // `tries++` yields 0 for the first request, which is aborted; later ones go through. Two in
    // the end means one failure and one success.
    await page.route(/launchTheRest/, route => (tries++ ? route.continue() : route.abort()));
    // Starts listening before the page is opened, since the request could otherwise be over before
    // anyone waits for it.
    const asked = page.waitForRequest(/config\.json$/);
    await openHub(page);
    await asked;
    expect(tries).toBe(2);
  });

  /** While the page is open, a new version of the game takes the place of its own. Tells which of them the page has. */
  async function outdate(page: Page, game: { update(): Promise<void> }) {
    // The mark lives in the page's memory: it survives a change of scene but not a reload. Its
    // absence, together with a running `tolvarin`, therefore proves that the page has begun anew.
    await page.evaluate(() => void Object.assign(globalThis, { isOld: true }));
    await game.update();
    return {
      isOld: () => page.evaluate(() => 'isOld' in globalThis),
      beginsAnew: () => page.waitForFunction(() => 'tolvarin' in globalThis && !('isOld' in globalThis)),
    };
  }

  test('plays on in a new version of itself, but ends in the old one what is under way', async ({
    page,
    time,
    running: { game },
  }) => {
    // The script runs at every load of the page. `??=` sets the level only if there is none, so
    // progress made before the reload is not overwritten.
    await page.addInitScript(() => void (localStorage.lastLevel2 ??= '5'));
    const { tap, sees, seesAll, rests } = await openHub(page, time);
    await sees('LevelTipsCards');
    await seesAll();
    const { isOld, beginsAnew } = await outdate(page, game);
    await tap('button3');
    await rests('skip');
    await tap('skip');
    await time.until(page.getByRole('button', { name: '提前离开' }).click());
    // The new version is already there, but neither the way into the level nor leaving its video
    // has reloaded the page. That happens only when another level is chosen below.
    expect(await isOld()).toBe(true);

    await page.keyboard.press('Escape');
    for (const choice of ['range_1', 'level_3']) {
      await rests(choice);
      await tap(choice);
    }
    await time.until(beginsAnew());
    // The chosen level has to outlast the reload: the new version opens level 3 and not the hub.
    // `Object(part)` lets parts without a text be asked as well.
    await time.until(
      page.waitForFunction(() =>
        tolvarin.nodeAt('levelIndexRichText')?.components.some(part => Object(part).text === '第3关'),
      ),
    );
  });

  test('has its panels in a new version of itself, too', async ({ page, running: { game } }) => {
    const { tap, rests } = await openHub(page);
    await rests('house');
    const { beginsAnew } = await outdate(page, game);
    await tap('house');
    // The first tap is spent on the change of versions, so the panel has to be asked for once more
    // afterwards.
    await beginsAnew();
    await rests('house');
    await tap('house');
    await rests('growSystemList/paper');
  });

  test('brings the companion whom the player has found in a level just then, when he finds her there again', async ({
    page,
    running: { game },
  }) => {
    const { opens, press, sees } = await openHub(page);
    await opens('LevelSorrel5_168');
    const { beginsAnew } = await outdate(page, game);
    await press('cattle');
    await beginsAnew();
    // The reload came while the button was held down. It is released here, because a second press
    // needs a button that is up.
    await page.mouse.up();
    await page.waitForFunction(() => tolvarin.nodeAt('cattle')?.hears('touchstart', 'touchend'));
    await press('cattle');
    await sees('wiveByEasterEggPrefab');
  });

  test.for([
    ['the page', false],
    ['the page and its first script', true],
  ] as const)(
    'is whole also for whoever has kept %s of a version that is gone',
    async ([, hasScript], { page, running }) => {
      // Here it has begun anew before: an hour ago came another version.
      await page.addInitScript(() => void (sessionStorage.begunAnew ??= Date.now() - 3_600_000));
      const [kept] = /[^"]+index\.js(?=")/.exec(await (await page.request.get('/')).text())!;
      // Fetched before the update, after which the server has the new files.
      const old = await Promise.all(['/', kept].map(async path => (await page.request.get(path)).text()));
      await running.game.update();
      // Served only once, like a copy from a cache: when the page loads itself again, the real
      // answer comes through. Without the limit it would get the old page forever.
      await page.route('/', route => route.fulfill({ body: old[0], contentType: 'text/html' }), { times: 1 });
      if (hasScript)
        await page.route(/index\.js$/, route => route.fulfill({ body: old[1], contentType: 'text/javascript' }), {
          times: 1,
        });
      await page.goto('/');
      await page.waitForFunction(() => 'tolvarin' in globalThis && tolvarin.nodeAt('house')?.alive);
    },
  );

  test('a win without a network ends as any other, if there was one on the hub', async ({ page }) => {
    const { tap, sees, seesAll, rests } = await openHub(page);
    await sees('LevelTipsCards');
    await seesAll();
    // Only now, when the hub's pictures are all there. What the level and its end need must have
    // been fetched by this point.
    await page.context().setOffline(true);
    await tap('button3');
    await sees('baby');
    await page.waitForFunction(() => tolvarin.nodeAt('baby')?.hears('touchstart', 'touchend'));
    await tap('baby');
    await rests('traitFunctionV2Next');
  });

  test('a video ends when the player goes back, and the level stays', async ({ page, time }) => {
    const { tap, sees } = await openHub(page, time);
    await tap('button3');
    await sees('skip');
    await tap('skip');
    await time.until(page.waitForSelector('.sample'));
    await page.goBack();
    await time.until(page.waitForSelector('.sample', { state: 'detached' }));
    // Leaves time for a step back that would go too far. The level still being there shows that
    // the step was used up by the video.
    await time.passes(500);
    await sees('baby');
  });

  test('who taps once more when his video has just come stays in it', async ({ page, time }) => {
    const { placeOf, rests, tap } = await openHub(page, time);
    await rests('wifeLayer(other)');
    await tap('wifeLayer(other)');
    await rests('unlock');
    // Here the button that leaves the video is to come.
    const { x, y } = await placeOf('unlock');
    await page.mouse.click(x, y);
    await time.until(page.waitForSelector('.sample'));
    // The second click comes about 200 ms after the video and must do nothing. The third comes 800
    // ms later, at about 1000 ms, and leaves. The time in which clicks are ignored has to end
    // between the two.
    await time.passes(200);
    await page.mouse.click(x, y);
    await time.passes(800);
    expect(await page.getByRole('dialog').count()).toBe(1);
    await page.mouse.click(x, y);
    await page.getByRole('dialog').waitFor({ state: 'detached' });
  });

  test('the finger that asks for a video does not leave it at once', async ({ running }) => {
    // Taps on the touchscreen need a context with touch, so this test opens a window of its own
    // instead of taking the usual page.
    const page = await openWindow(running, onTestFinished, { hasTouch: true });
    const time = await stopTime(page);
    const { placeOf, rests } = await openHub(page, time);
    const touch = async (button: string) => {
      await rests(button);
      const { x, y } = await placeOf(button);
      await page.touchscreen.tap(x, y);
    };
    await touch('wifeLayer(other)');
    // What leaves the video comes to lie where the finger is. Only the first video has to be fetched.
    for (const _ of [1, 2]) {
      await touch('unlock');
      await time.until(page.waitForSelector('.sample'));
      // Time enough for a late click of the same tap to reach the button that now lies under the
      // finger. The dialog must still be open afterwards.
      await time.passes(500);
      expect(await page.getByRole('dialog').count()).toBe(1);
      await page.keyboard.press('Escape');
      await page.getByRole('dialog').waitFor({ state: 'detached' });
    }
  });

  test('who leaves a video with a double tap does not ask for it once more with the second half', async ({
    page,
    time,
  }) => {
    const { tap, sees } = await openHub(page, time);
    await sees('button(LevelOrder7)');
    await tap('button(LevelOrder7)');
    await sees('btn_OK');
    await tap('btn_OK');
    await time.until(page.waitForSelector('.sample'));
    // It lies right above the button that has asked for the video: at first nobody can mean it.
    await time.passes(800);
    // The first half leaves the video, and the second falls on what lies below, the button that
    // asked for it. The message proves that the video was left, and the missing dialog that no
    // second one came.
    await page.getByRole('button', { name: '提前离开' }).dblclick();
    await time.until(page.getByRole('status').getByText('未观看完').waitFor());
    await time.passes(500);
    expect(await page.getByRole('dialog').count()).toBe(0);
  });

  test('wakes up for the way back, and stays when there is a way forward', async ({ page }) => {
    const { tap, sees } = await openHub(page);
    await tap('button');
    await sees('range_1');
    await page.waitForTimeout(3000);
    await page.evaluate(() => {
      const note = () => Object.assign(globalThis, { isHubPainted: tolvarin.nodeAt('button3') });
      // Listens in the capturing phase, which reaches the document even if the event does not
      // bubble. The noted node is undefined until the hub is the scene again, so painting of the
      // other scene does not count.
      document.addEventListener('painted', note, true);
    });
    await page.goBack();
    await page.waitForFunction('isHubPainted');
    // Forward as soon as the hub has been painted. Half a second later it must still be the hub
    // that one sees.
    await page.goForward();
    await page.waitForTimeout(500);
    await sees('button3');
  });

  test('whoever opened the game in a new tab can close it by going back', async ({ page }) => {
    await openHub(page);
    // Waits from before the tab is opened, so that its event can't be missed.
    const opened = page.context().waitForEvent('page');
    await page.evaluate(() => void open('/', '_blank', 'noopener'));
    const tab = await opened;
    const { tap, sees } = playerOf(tab);
    await tab.waitForFunction(() => 'tolvarin' in globalThis);
    await sees('button');
    await tap('button');
    await sees('range_1');
    await tab.goBack();
    await sees('button3');
    await tab.goBack();
    // Here the game's own steps end.
    await tab.waitForFunction(() => history.state === null);
    await tab.close();
  });

  test("a panel's shade covers the whole window, and a tap at its very edge closes the panel", async ({ page }) => {
    // Twice as wide as high, so that there is room beside the play area.
    await page.setViewportSize({ width: 1000, height: 500 });
    const { tap, sees, rests } = await openHub(page);
    const beside = () => page.evaluate(() => getComputedStyle(document.querySelector('canvas')!).backgroundColor);
    await sees('house');
    // An alpha of 0 at the end of the colour: without a panel the page shows through. With one
    // open, a fraction stands there, which is the shade.
    expect(await beside()).toMatch(/, 0\)$/);
    await tap('house');
    await rests('growSystemList/paper');
    expect(await beside()).toMatch(/0\.\d+\)$/);
    // Five pixels from the corner of the window, far outside the play area.
    await page.mouse.click(995, 495);
    await page.waitForFunction(() => !tolvarin.nodeAt('growSystemList'));
  });

  test('a picture that goes on beyond the play area fades into the page where there is room', async ({ page }) => {
    await page.setViewportSize({ width: 1280, height: 800 });
    const { sees, seesAll } = await openHub(page);
    await page.evaluate(() => tolvarin.openScene('LevelSorrel16_17'));
    await sees('barbell');
    await seesAll();
    /** The hardest edge that one sees so far from where the play area ends on the right: 255 lies between black and white. */
    const edgeAt = (inside: number) =>
      page.evaluate(inside => {
        const { canvas, left, scale } = tolvarin.screen;
        // The play area is 640 units wide, so this is its right edge in pixels of the canvas,
        // moved to the left by `inside`.
        const x = Math.round(left + 640 * scale) - inside;
        const pixels = canvas.getContext('2d')!;
        // Two columns five pixels apart, compared over 500 rows. The largest difference in a
        // single channel is the result, so one hard spot is enough to raise it.
        const [before, after] = [x - 3, x + 2].map(column => pixels.getImageData(column, 200, 1, 500).data);
        return Math.max(...before.map((light, index) => Math.abs(light - after[index])));
      }, inside);
    expect(await edgeAt(0)).toBeLessThan(80);
    // The counter-check: 200 pixels further in, the picture has hard edges of its own. This shows
    // that the measure would notice one at the border.
    expect(await edgeAt(200), 'within the picture').toBeGreaterThan(120);
  });

  test('shows what was won in another tab as soon as the player is back, and has closed his panel', async ({
    page,
  }) => {
    const { tap, rests } = await openHub(page);
    await rests('house');
    await tap('house');
    await rests('growSystemList/paper');
    await page.evaluate(() => {
      // To the page, that is a window of its own.
      const tab = document.body.appendChild(document.createElement('iframe')).contentWindow!;
      // A browser tells only the other windows of a change in the store, never the one that made
      // it. Written from the frame, the change reaches the page as if from another tab.
      tab.localStorage.setItem('lastLevel2', '7');
    });
    await page.waitForTimeout(100);
    await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
    await page.waitForTimeout(300);
    // A panel that he looks at stays.
    await rests('growSystemList/paper');
    await page.keyboard.press('Escape');
    await page.waitForFunction(() => {
      // Sent again at each poll, because the first one may come while the panel is still closing.
      document.dispatchEvent(new Event('visibilitychange'));
      const way = tolvarin.nodeAt('whereTo')?.components as { text?: string }[] | undefined;
      return way?.some(({ text }) => text?.includes('第7关'));
    });
  });

  test('feels a trembling tap, a second finger and a touch that the window loses', async ({ page, time }) => {
    const { placeOf, plant, sees } = await openHub(page, time);
    await page.evaluate(() => {
      const heard: string[] = [];
      const tell = (touch: Touch) => `${Math.round(touch.location.x)}:${Math.round(touch.location.y)}`;
      const ground = tolvarin.scene.children[0];
      for (const kind of ['touchmove', 'touchend', 'touchcancel'])
        ground.on(kind, ({ touch, touches }: TouchEvent) =>
          heard.push(`${kind.slice(5)} ${kind === 'touchend' && touch.isTap ? 'tap' : touches.map(tell).join(' ')}`),
        );
      Object.assign(globalThis, { heard });
    });
    // `splice(0)` empties the list as it reads it, so each check sees only what has happened since
    // the last one.
    const heard = () => page.evaluate(() => (globalThis as any).heard.splice(0).join(', '));
    const { mouse, keyboard } = page;
    const [here, there] = [await placeOf({ x: 100, y: 8 }), await placeOf({ x: 200, y: 8 })];
    // Pixels for one unit of the game, from two points that are 100 units apart. It turns the 50
    // units of the move below into pixels for the mouse.
    const scale = (there.x - here.x) / 100;

    await mouse.move(here.x, here.y);
    await mouse.down();
    // So small a move is a tremble: no move is heard, and the end still counts as a tap.
    await mouse.move(here.x + 2, here.y + 1);
    await mouse.up();
    expect(await heard()).toBe('end tap');

    await keyboard.down('Shift');
    await mouse.click(here.x, here.y);
    await keyboard.up('Shift');
    await mouse.move(there.x, there.y);
    await mouse.down();
    await keyboard.down('z');
    // The second finger was set down at 100 by the click with Shift. With z held it mirrors the
    // mouse: that goes from 200 to 250, the finger from 100 to 50. The move is heard once for each
    // finger.
    await mouse.move(there.x + 50 * scale, there.y);
    await time.passes(100);
    await mouse.up();
    await keyboard.up('z');
    expect(await heard()).toBe('move 250:8 50:8, move 50:8 250:8, end 250:8, end 50:8');

    await mouse.down();
    // The window loses the touch while the button is down. It ends as cancelled, and the later
    // release is not heard as an end.
    await page.evaluate(() => dispatchEvent(new Event('blur')));
    await mouse.up();
    await time.passes(100);
    expect(await heard()).toBe('cancel 250:8');

    const mark = page.locator('.finger');
    await plant({ x: 100, y: 8 });
    expect(await mark.isVisible()).toBe(true);
    await page.evaluate(() => tolvarin.openScene('LevelSelectSceneV2'));
    await sees('range_1');
    expect(await mark.isVisible(), 'it stays in its scene').toBe(false);
  });

  test('is as large as before when its window comes to a display of another density', async ({ running: { game } }) => {
    // Two displays side by side, each 800 wide, the second with twice the density.
    const browser = await openBrowser('--screen-info={800x600}{800x600 devicePixelRatio=2}');
    onTestFinished(() => browser.close());
    const page = await openWindow({ game, browser }, onTestFinished, { viewport: null });
    await page.goto('/');
    // With a fixed size on the page, the width of the canvas in its own pixels depends on the
    // density alone: 300 on the first display, 300 × 2 = 600 on the second.
    await page.addStyleTag({ content: 'canvas { width: 300px; height: 400px }' });
    const isPaintedAs = (width: number) =>
      page.waitForFunction(width => document.querySelector('canvas')!.width === width, width);
    await isPaintedAs(300);
    const session = await page.context().newCDPSession(page);
    const { windowId } = await session.send('Browser.getWindowForTarget');
    // The first display ends at 800, so a left edge of 900 puts the window on the second.
    await session.send('Browser.setWindowBounds', { windowId, bounds: { left: 900 } });
    await isPaintedAs(600);
  });

  test('reads no Chinese word before it is written', async ({ page }) => {
    await openHub(page);
    await page.evaluate(() => tolvarin.openScene('LevelPell5_114'));
    const { tap, sees } = playerOf(page);
    await sees('editBox');
    await tap('editBox');
    await page.waitForSelector('input');
    const written = () =>
      page.evaluate(() =>
        tolvarin
          .nodeAt('editBox')!
          .components.map(part => Object(part).text)
          .join(''),
      );
    const session = await page.context().newCDPSession(page);
    // The letters are still being composed and belong to no word yet, so the game must not read
    // them. `insertText` then commits the finished character.
    await session.send('Input.imeSetComposition', { text: 'jiu', selectionStart: 3, selectionEnd: 3 });
    await page.waitForTimeout(100);
    expect(await written()).toBe('');
    await session.send('Input.insertText', { text: '救' });
    await expect.poll(written).toBe('救');
  });

  const spoiled: Record<string, (page: Page) => Promise<unknown>> = {
    'pictures that are not to be had': page =>
      page.route(/\.(png|jpg|pictures)\b/, route => route.fulfill({ status: 404 })),
    'no network once the game is there': page => page.route(/\.(png|jpg|json)\b|\/api\//, route => route.abort()),
    // The store belongs to the page's address and is filled by the game, so the game has to run
    // once first. The test then opens the hub again and meets the values, none of which can be
    // parsed.
    async 'a store full of nonsense'(page) {
      await openHub(page);
      await page.evaluate(() => {
        for (const key of Object.keys(localStorage)) localStorage.setItem(key, '{"nonsense": [');
      });
    },
  };
  test.for(Object.entries(spoiled))('plays all the same with %s', async ([, spoil], { page }) => {
    await spoil(page);
    const { tap, sees } = await openHub(page);
    await tap('button');
    for (const choice of ['range_1', 'level_1']) {
      await sees(choice);
      await tap(choice);
    }
    await sees('baby');
    await page.waitForFunction(() => tolvarin.nodeAt('baby')!.hears('touchstart', 'touchend'));
    await tap('baby');
    // The result may sit on any node, so the whole scene is searched. The winning value goes in as
    // an argument because the page does not know the test's import.
    await page.waitForFunction(
      won =>
        [...tolvarin.scene.branch()].some(node => node.components.some(each => Object(each).playedResultType === won)),
      LevelPlayedResultType.Win,
    );
  });
});
