/*
 * Checks which messages ShareUtil hands to the host and what its callers hear back. Tests put a
 * quiet host with a few parts replaced in place through useHost, call ShareUtil, and let
 * deliverArrivals bring the host's answers before they look at the callbacks. The list of shared
 * messages and the two callback spies serve several tests, so they are emptied before each.
 * ShareUtil's own turn and picture paths are module state that is not reset there, so the test of
 * the turns has to share first.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { deliverArrivals } from '../engine/arrivals.ts';
import { grant, refuse } from '../host/answers.ts';
import { type Files, type Host, type ShareMessage, useHost } from '../host/host.ts';
import { quietFiles, quietHost } from '../host/quiet.ts';
import { ShareUtil } from './ShareUtil.ts';

const shared: ShareMessage[] = [];
const sharing: Partial<Host> = {
  share(message, answers) {
    shared.push(message);
    grant('shareAppMessage', answers, {});
  },
};
const callbacks = { success: vi.fn(), fail: vi.fn() };

beforeEach(() => {
  // Emptied in place, because the host's share above pushes into this very array.
  shared.length = 0;
  vi.clearAllMocks();
  vi.spyOn(console, 'error').mockImplementation(() => {});
  vi.spyOn(console, 'log').mockImplementation(() => {});
});

test('the cards take turns, beginning with the second, and use the pictures that the host has kept', () => {
  // Picture 0 exists but has no label that tells its address, so keepPictures uses it at first and
  // still fetches it again.
  const files = quietFiles({ 'ttfile://user/ShareImage_0': 'kept' });
  files.download = (url, answers) => grant('downloadFile', answers, { tempFilePath: `temporary ${url}` });
  useHost(quietHost({ ...sharing, files }));
  for (let card = 0; card < 3; card++) ShareUtil.share();
  // The turn is raised before it is used: from 0, three shares give cards 1, 2 and 3 % 3 = 0.
  expect(shared.map(({ title }) => title)).toEqual([
    '玩了这个游戏，我开始怀疑我的人生了',
    '真心不会玩 感觉智商受到一万点伤害',
    '老铁，这游戏太让我扎心了',
  ]);
  expect(shared[0].imageUrl).toMatch(/^https:.*pivra\/file\/1808\/[0-9a-f]{32}\.png\?...$/);

  ShareUtil.keepPictures();
  // A picture is saved only after its download has succeeded, hence a second delivery, after which
  // the card points to the kept path.
  deliverArrivals();
  deliverArrivals();
  for (let card = 0; card < 3; card++) ShareUtil.share();
  expect(shared.slice(3).map(({ imageUrl }) => imageUrl)).toEqual([
    'ttfile://user/ShareImage_1',
    'ttfile://user/ShareImage_2',
    'ttfile://user/ShareImage_0',
  ]);
  const kept = [0, 1].map(card => files.read(`ttfile://user/ShareImage_${card}`));
  expect(kept, 'the first was of an older version').toEqual(Array(2).fill(expect.stringMatching(/^temporary https:/)));
});

test('a picture that the host has kept is not fetched again, unless this version has another one', async () => {
  const files = quietFiles();
  const download = vi.fn<Files['download']>((tempFilePath, answers) => grant('', answers, { tempFilePath }));
  /** Gives how many are fetched when the game is opened. */
  async function open() {
    // A fresh ShareUtil has forgotten its pictures, as after a new launch, while files and the
    // download count live on. It reads the fresh host module, so useHost must come from there too.
    vi.resetModules();
    (await import('../host/host.ts')).useHost(quietHost({ files: { ...files, download } }));
    (await import('./ShareUtil.ts')).ShareUtil.keepPictures();
    for (let frame = 0; frame < 3; frame++) deliverArrivals();
    return download.mock.calls.length;
  }
  expect([await open(), await open()]).toEqual([3, 3]);
  // With another address in its label, picture 1 alone is fetched again: 3 + 1 = 4.
  files.write('ttfile://user/ShareImage_1_address', 'old.png');
  expect(await open()).toBe(4);
});

// A cancelled share arrives as a success with a cancel flag, and ShareUtil turns it into
// fail(true); a real failure gives fail(false). Success passes on NewOneToday, which is 1.
test.each([
  ['done', (_, answers) => grant('share', answers, {}), [[1]], []],
  ['thought better of', (_, answers) => grant('share', answers, { cancel: true }), [], [[true]]],
  ['failed', (_, answers) => refuse('share', answers, 'no network'), [], [[false]]],
] satisfies [string, Host['share'], unknown[][], unknown[][]][])('a share that is %s', (_, share, success, fail) => {
  useHost(quietHost({ share }));
  ShareUtil.share('default', 1, callbacks);
  deliverArrivals();
  expect([callbacks.success.mock.calls, callbacks.fail.mock.calls]).toEqual([success, fail]);
});

test('a level is shared under its own line, or under one that suits them all', () => {
  let menu: (() => ShareMessage) | undefined;
  // The host gets a function, not a message: title and snapshot are made when the menu asks.
  useHost(quietHost({ ...sharing, shareMenu: message => void (menu = message) }));
  vi.spyOn(ShareUtil, 'shareText').mockImplementation(level => (level === 7 ? '第七关' : ''));
  const part = { x: 0, y: 0, width: 640, height: 500 };
  ShareUtil.shareLevelWithScreenshots('', 7, part);
  ShareUtil.shareLevelWithScreenshots('', 8, part);
  ShareUtil.show();
  const titles = [...shared, menu!()].map(({ title }) => title);
  expect(titles).toEqual(['第七关', '同样小学毕业，为何你如此优秀', '同样小学毕业，为何你如此优秀']);
  expect(menu!().videoTopics).toEqual(['Tolvarin', '抖音小游戏', '小游戏']);
});

test('a film that is not shared after all is none', () => {
  useHost(quietHost({ shareVideo: (_, answers) => grant('share', answers, { cancel: true }) }));
  ShareUtil.shareLastVideo(callbacks);
  deliverArrivals();
  expect(callbacks.success).not.toHaveBeenCalled();
  expect(callbacks.fail).toHaveBeenCalledWith(expect.objectContaining({ cancel: true }));

  // The quiet host's own shareVideo grants a film with an id.
  useHost(quietHost());
  ShareUtil.shareLastVideo(callbacks);
  deliverArrivals();
  expect(callbacks.success).toHaveBeenCalledWith(expect.objectContaining({ videoId: 'video' }));
});

test('in any app that can share, the game is shared; in others the player hears that it is not', () => {
  useHost(quietHost({ ...sharing, kind: 'native' }));
  ShareUtil.share('default', 1, callbacks);
  deliverArrivals();
  expect([shared.length, callbacks.success.mock.calls.length]).toEqual([1, 1]);

  const toast = vi.fn();
  useHost(quietHost({ toast, share: undefined }));
  ShareUtil.share('default', 1, callbacks);
  deliverArrivals();
  // The count is still the 1 from the first half: where sharing is impossible, the callbacks hear
  // nothing.
  expect([toast.mock.lastCall?.[0], callbacks.success.mock.calls.length]).toEqual(['这里还不能分享', 1]);
});
