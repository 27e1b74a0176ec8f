/*
 * Calls the host's functions in one real browser page and compares what their callbacks answer.
 * `beforeAll` serves the sources, opens the page and makes the host global there; each test then
 * calls it through `page.evaluate`, works the buttons like a player and collects results in the
 * global `answers`. That list is emptied before each test, but the page, its window size, its
 * listeners and what a test has replaced in it stay. So the order of the tests counts, and an
 * answer that comes late lands in the next test's list.
 */
import type { Browser, Page } from 'playwright-core';
import { createServer, type ViteDevServer } from 'vite';
import { afterAll, beforeAll, beforeEach, describe, expect, test } from 'vitest';
import type { openView } from '../src/engine/view/view.ts';
import type { Host, useHost as UseHost } from '../src/host/host.ts';
import type { ShareUtil as Sharing } from '../src/utils/ShareUtil.ts';
import { browserProgram, openBrowser } from '../tools/browser.ts';

declare const host: Host;
declare const useHost: typeof UseHost;
declare const ShareUtil: typeof Sharing;
declare const tolvarin: ReturnType<typeof openView>;
/** What the host has answered, in the page. */
declare const answers: any[];

describe.skipIf(!browserProgram())('the host on a page', { timeout: 120_000 }, () => {
  let server: ViteDevServer;
  let browser: Browser;
  let page: Page;
  // Resolves with the whole list once it holds at least `count` answers, so an exact comparison
  // also notices one too many that has come by then.
  const answered = (count: number) =>
    page.waitForFunction(count => answers.length >= count, count).then(() => page.evaluate(() => answers));

  /** It is gone after a moment: who wants to see it looks out for it before it comes. */
  const notice = (words: string) => page.getByRole('status').getByText(words).waitFor();

  beforeAll(async () => {
    // Port 0 takes a free port, so the address is known only after `listen`. Without watching, a
    // file saved meanwhile can't reload the page.
    server = await createServer({ server: { port: 0, hmr: false, watch: null }, logLevel: 'error' });
    await server.listen();
    browser = await openBrowser();
    page = await browser.newPage({ viewport: { width: 320, height: 568 } });
    // Whoever asks for a level that isn't there finds the hub.
    await page.goto(`${server.resolvedUrls!.local[0]}?scene=LevelNowhere`);
    // A browser runs a module once per address, so this import shares its instance with whatever
    // else in the page imports the same address.
    const content = `
      import { host, useHost } from '/src/host/host.ts';
      import { ShareUtil } from '/src/utils/ShareUtil.ts';
      Object.assign(globalThis, { host, useHost, ShareUtil });`;
    await page.addScriptTag({ type: 'module', content });
    // The tag is there before its imports have run. `Object.assign` sets all three names in one
    // go, so waiting for one is enough.
    await page.waitForFunction(() => 'host' in globalThis);
    // Until then the hub is still to put the banner away.
    await page.waitForFunction(() => tolvarin.nodeAt('LevelTipsCards'));
    // When each film began and ended, and where it is.
    await page.evaluate(() => {
      // A film adds one answer when it starts and two when it stops; the tests below count by
      // that. `answers` is looked up at each call, so these listeners reach the new list that
      // `beforeEach` puts there.
      host.recorder!.onStart!(() => answers.push(performance.now()));
      host.recorder!.onStop!(({ videoPath }) => answers.push(performance.now(), videoPath));
    });
  }, 900_000);
  afterAll(async () => {
    await browser?.close();
    await server?.close();
  });
  // `void` keeps the page from sending its whole global object back as the result.
  beforeEach(() => page.evaluate(() => void Object.assign(globalThis, { answers: [] })));

  test('pays for a video that was watched, and not for one that was left', async () => {
    // Whoever waits for the button already is quicker than the video on any machine.
    const leaving = page.getByRole('button', { name: '提前离开' }).click();
    await page.evaluate(() => host.adKit.showVideo(earned => answers.push(earned)));
    await leaving;
    expect(await answered(1)).toEqual([false]);
    await page.evaluate(() => host.adKit.showVideo(earned => answers.push(earned)));
    expect(await answered(2)).toEqual([false, true]);
    expect(await page.getByRole('dialog').count()).toBe(0);
  });

  test('shows which button the keyboard has to nobody but those who use it', async () => {
    const ring = () => page.evaluate(() => getComputedStyle(document.activeElement!).outlineStyle);
    await page.evaluate(() => host.dialog({ content: '', cancel: '取消' }, {}));
    expect(await ring()).toBe('none');
    await page.keyboard.press('Shift+Tab');
    expect(await ring()).toBe('solid');
    await page.keyboard.press('Escape');
  });

  test('shows its banner beside the game on a turned phone', async () => {
    await page.setViewportSize({ width: 844, height: 390 });
    await page.evaluate(() => host.adKit.showBanner());
    const { x, width } = (await page.locator('.banner').boundingBox())!;
    const game = await page.evaluate(() => tolvarin.screen.placeOf({ x: 0, y: 0 }));
    expect(x + width).toBeLessThan(game.x);
    await page.evaluate(() => host.adKit.hideBanner());
  });

  test('tells that words were copied, with which nobody has been asked yet', async () => {
    await page.evaluate(() => host.share!({ title: '快来玩' }, { success: answer => answers.push(answer) }));
    await Promise.all([notice('已复制'), page.getByRole('button', { name: '复制文字' }).click()]);
    expect(await answered(1)).toEqual([{ errMsg: 'shareAppMessage:ok', cancel: true }]);
  });

  test('shows all of a card in a small window, where its picture gives way to the buttons', async () => {
    await page.setViewportSize({ width: 320, height: 480 });
    await page.evaluate(() => {
      // Scaled to the window's width of 320, a picture of these proportions would still be 568
      // high, more than the 480 there are: it has to shrink further for the card to fit.
      const imageUrl = host.snapshot({ x: 0, y: 0, width: 640, height: 1136 });
      host.share!({ title: '快来玩', imageUrl }, {});
    });
    await page.waitForFunction(() => document.querySelector<HTMLImageElement>('.layer img')?.naturalHeight);
    const hidden = await page.getByRole('dialog').evaluate(card => card.scrollHeight - card.clientHeight);
    expect(hidden).toBe(0);
    await page.keyboard.press('Escape');
  });

  test('hands an app that shares by itself pictures that are not only for the page', async () => {
    await page.waitForFunction(() => host.files.exists(`${host.files.userFolder}/ShareImage_1`));
    await page.evaluate(() => {
      useHost({ ...host, share: ({ imageUrl }) => answers.push(imageUrl) });
      for (let card = 0; card < 3; card++) ShareUtil.share();
      useHost(host);
    });
    const pictures = await answered(3);
    expect(pictures).toEqual(Array(3).fill(expect.stringMatching(/^(data:image|http)/)));
  });

  test('says of a picture that it was saved', async () => {
    await page.evaluate(() => {
      const imageUrl = host.snapshot({ x: 0, y: 0, width: 64, height: 64 });
      host.share!({ title: '快来玩', imageUrl }, {});
    });
    await Promise.all([notice('图片已保存'), page.getByRole('button', { name: '保存图片' }).click()]);
  });

  test('films a visit that began before the recorder was there, after another one that has ended by then', async () => {
    await page.evaluate(() => {
      // All three are asked without waiting for an answer. The first film brings one answer and
      // then two, the second film one more: 1 + 2 + 1 = 4, so the last start has index 3.
      for (const ask of ['start', 'stop', 'start'] as const) host.recorder![ask]!({});
    });
    const [, , , start] = await answered(4);
    expect(start).toEqual(expect.any(Number));
    await page.evaluate(() => host.recorder!.stop!());
    await answered(6);
  });

  test('films also after the browser has refused to once', async () => {
    await page.evaluate(() => {
      const { start } = MediaRecorder.prototype;
      // Puts the real `start` back before it throws, so only the first call fails.
      MediaRecorder.prototype.start = () => {
        MediaRecorder.prototype.start = start;
        throw new Error('busy');
      };
      host.recorder!.onError!(error => answers.push(String(error)));
      host.recorder!.start!({});
    });
    expect(await answered(1)).toEqual(['Error: busy']);
    await page.evaluate(() => host.recorder!.start!({}));
    await answered(2);
    await page.evaluate(() => host.recorder!.stop!());
    await answered(4);
  });

  test('films a puzzle at rest for as long as the visit lasts, and lets the player take the film along', async () => {
    const ask = (what: 'start' | 'stop') =>
      page.evaluate(what => {
        host.recorder![what]!({});
        return performance.now();
      }, what);
    const startAsked = await ask('start');
    await answered(1);
    await page.waitForTimeout(3500);
    const stopAsked = await ask('stop');
    const [start, stop, videoPath] = await answered(3);
    const length = await page.evaluate(async src => {
      // Muted, because a browser may refuse sound that no gesture has asked for. Playing to the
      // end measures the length even if the file doesn't state it.
      const video = Object.assign(document.createElement('video'), { src, muted: true });
      await video.play();
      await new Promise(ended => video.addEventListener('ended', ended));
      return video.currentTime;
    }, videoPath);
    // The film lasts at least from the reported start to the asked stop, at most from the asked
    // start to the reported stop, with half a second to spare. Asked at 1000 and 4800 and reported
    // at 1200 and 5000, it may last between 3.1 and 4.5 seconds.
    expect(length).toBeGreaterThan((stopAsked - start) / 1000 - 0.5);
    expect(length).toBeLessThan((stop - startAsked) / 1000 + 0.5);

    const film = { videoPath, videoTopics: ['Tolvarin'], withVideoId: true };
    // A double tap opens one sheet.
    await page.evaluate(film => {
      for (let tap = 0; tap < 2; tap++) host.shareVideo(film, { success: answer => answers.push(answer) });
    }, film);
    const [download] = await Promise.all([
      page.waitForEvent('download'),
      page.getByRole('button', { name: '保存视频' }).click(),
    ]);
    expect(download.suggestedFilename()).toMatch(/^Tolvarin\.(mp4|webm)$/);
    expect((await answered(4))[3]).toEqual({ errMsg: 'shareAppMessage:ok', videoId: expect.any(String) });
  });

  /** So many milliseconds after the last time. */
  const share = (later = 0) =>
    page.evaluate(later => {
      // The clock is ahead only during the call of `share` itself, and is put back before anything
      // else runs. `call` is needed because `now` works only on its `performance`.
      const { now } = performance;
      performance.now = () => now.call(performance) + later;
      host.share!({ title: '老铁', imageUrl: 'missing.png' }, { success: () => answers.push(1) });
      performance.now = now;
    }, later);

  test('shares the words of a card alone when its picture is missing', async () => {
    await page.route('**/missing.png', route => route.fulfill({ status: 404, contentType: 'text/html', body: '?' }));
    await share();
    await page.getByRole('button', { name: '复制文字' }).waitFor();
    // `count` doesn't wait, so the card has to be there first. Part of a name is enough to match,
    // '保存图片' for example.
    expect(await page.getByRole('button', { name: '保存' }).count()).toBe(0);
    await page.getByRole('button', { name: '取消' }).click();
    await answered(1);
  });

  test("stands still below the browser's own sheet, and goes on when one that never answers has gone", async () => {
    await page.evaluate(() => {
      const busy = new DOMException('', 'InvalidStateError');
      // `push` returns the new length: 1 for the first sheet, which never settles, and more for a
      // later one, which fails as in a browser where an earlier sheet is still open.
      const share = () => (answers.push('sheet') > 1 ? Promise.reject(busy) : new Promise(() => {}));
      Object.assign(navigator, { canShare: () => true, share });
    });
    await share();
    await answered(1);
    await page.evaluate(() => host.login({ force: false }, { success: () => answers.push('login') }));
    // So long a sheet may take to come.
    await page.waitForTimeout(5500);
    expect(await answered(1)).toEqual(['sheet']);
    await page.mouse.click(1, 1);
    expect(await answered(2)).toEqual(['sheet', 'login']);
    // This time the sheet refuses, since `answers` already holds two, and the card with its own
    // buttons comes instead. The four answers are then sheet, login, sheet and 1.
    await share(10_000);
    await page.getByRole('button', { name: '复制文字' }).click();
    await answered(4);
  });

  test('goes on when the player goes back from a sheet that never answers', async () => {
    await page.evaluate(() => {
      Object.assign(navigator, { canShare: () => true, share: () => new Promise(() => answers.push('sheet')) });
    });
    // The shift isn't kept from call to call. The last `share` saw a clock 10,000 ahead, so 20,000
    // puts this one at least another 10 seconds after it.
    await share(20_000);
    await answered(1);
    await page.evaluate(() => host.login({ force: false }, { success: () => answers.push('login') }));
    await page.keyboard.press('Escape');
    expect(await answered(2)).toContain('login');
  });

  test('rests with a hidden page, and has as much film left afterwards', async () => {
    await page.evaluate(async () => {
      const hide = (hidden: boolean) => {
        // An own property hides the one that `document` inherits. Without `configurable` the
        // second call couldn't change it back.
        Object.defineProperty(document, 'hidden', { value: hidden, configurable: true });
        document.dispatchEvent(new Event('visibilitychange'));
      };
      // A busy machine would come to hide the page when the film is over.
      const begun = new Promise<void>(tell => host.recorder!.onStart!(() => tell()));
      host.recorder!.start!({ duration: 2 });
      await begun;
      hide(true);
      await new Promise(over => setTimeout(over, 2500));
      hide(false);
    });
    const [start, stop] = await answered(3);
    // The film has 2 seconds and the page is hidden for 2.5. If the film rests meanwhile, it ends
    // about 4.5 seconds after its start; if it ran on, after about 2.
    expect(stop - start).toBeGreaterThan(3000);
  });

  test('seals secrets for this browser only', async () => {
    await page.evaluate(() =>
      host.vault!.seal(['first secret'], sealed => {
        answers.push(...sealed);
        host.vault!.open([...sealed, 'never sealed'], secrets => answers.push(...secrets));
      }),
    );
    const [sealed, ...secrets] = await answered(3);
    expect(sealed).not.toContain('secret');
    // The part after the first colon is Base64. Decoding it shows that the secret wasn't merely
    // written in another alphabet.
    expect(atob(sealed.split(':')[1])).not.toContain('secret');
    expect(secrets).toEqual(['first secret', 'never sealed']);
  });
});
