/*
 * Plays the hub as a player would, by taps on the running scene: a key and guests from videos,
 * somebody for following the game, dragons for codes, and the return of lost progress. openHub
 * starts the hub with what the storage is to hold and hands back the list that gathers the
 * notices; open brings up a panel by its button. The tests then compare the notices, the nodes on
 * the screen and the ids in the shared GameConfig, so within a test each step builds on those
 * before it.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { levelCountOf } from '../../core/chapters.ts';
import { GameConfig } from '../../core/GameConfig.ts';
import { EditBox } from '../../engine/editBox.ts';
import { Label } from '../../engine/label.ts';
import { nodeAt, prefabs } from '../../engine/scenes.ts';
import { play, tap, wait } from '../../engine/testing/play.ts';
import { until } from '../../engine/testing/waiting.ts';
import { textures } from '../../engine/textures.ts';
import type { Answers } from '../../host/host.ts';
import { visit } from '../testing/visit.ts';

const { Instance: memory } = GameConfig;

beforeEach(() => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
});

/**
 * A hero of rank 1 is kept by default, so that the hub doesn't begin with the stone that has to be
 * broken first; a test can override him through kept.
 */
async function openHub(kept: Record<string, string> = {}, more: Parameters<typeof visit>[1] = {}) {
  const notices = await visit('StartScene', { kept: { currentHeroIDKey: '1', ...kept }, ...more });
  await until(() => nodeAt('HubGifts'));
  await play(wait(0.1));
  return notices;
}
/**
 * The panel may not exist at first, hence the optional access while waiting; the half second
 * afterwards lets it settle before anything in it is tapped.
 */
async function open(button: string, panel: string) {
  await play(tap(button));
  await until(() => nodeAt(panel)?.alive);
  await play(wait(0.5));
}
/**
 * Reads the list anew at each call, since the taps in between change it.
 */
const special = () => memory.getEasterEggWifeInfo().IDArray;

test('a video gives a key, and the button is gone; until its picture has come, it is not there yet', async () => {
  // Taken before the spy replaces it, so that the mock can still pass requests on to the real one.
  const { fetch } = textures;
  let come = () => {};
  const way = new Promise<void>(resolve => {
    come = resolve;
  });
  textures.makeRoom(0, () => 1);
  const isGift = (address: string) => address.includes('HubGifts');
  vi.spyOn(textures, 'fetch').mockImplementation(async address => {
    // Only the gift's picture is held back, until come is called; other pictures load as usual.
    if (isGift(address)) await way;
    return fetch(address);
  });
  const notices = await openHub();
  // Tapped by position, where the gift will be: nothing may happen yet. The same tap after come
  // gives the key, which shows that the place was right.
  await play(tap([264, -168]), wait(0.2));
  expect(notices).toEqual([]);
  come();
  await until(() => nodeAt('HubGifts')!.scale === 1);
  await play(tap([264, -168]), wait(0.2));
  expect([memory.getPropTipsCard(), nodeAt('gift'), notices]).toEqual([1, undefined, ['恭喜获得1把钥匙']]);
});

test.each<Record<string, string>>([{}, { isStartSceneVideoBtnWifeReceive: '1' }])(
  'a video brings a guest, once, or again if she is lost; where nobody can follow the game, another brings its follower: %j',
  async kept => {
    await openHub(kept);
    // The first video brings 28 and the second adds 26. The kept flag of the other case says that
    // she was received, but the list lacks her, so the button must offer her again.
    for (const guests of [[28], [28, 26]]) {
      expect(nodeAt('Btn_wifeVideo')!.active).toBe(true);
      // Also for whoever closes the game before she has introduced herself.
      await play(tap('Btn_wifeVideo'), wait(0.1));
      expect(special()).toEqual(guests);
      await until(() => nodeAt('wiveByEasterEggPrefab')?.alive);
      await play(wait(0.5), tap('receive'), wait(0.5));
      expect(special()).toEqual(guests);
    }
    expect(nodeAt('Btn_wifeVideo')!.active).toBe(false);
  },
);

test.each(['followAweme', 'button(LevelOrder6)'])(
  'whoever follows the game gets to know somebody, who counts once she has come: %s',
  async button => {
    // The player follows nobody at first, and does so by opening the account page.
    const host = {
      systemInfo: () => ({ appName: 'Douyin' }) as never,
      checkFollowState: (answers: Answers<{ hasFollowed: boolean }>) =>
        answers.success?.({ errMsg: '', hasFollowed: false }),
      openAccountPage: (answers: Answers<{ hasFollowed: boolean }>) =>
        answers.success?.({ errMsg: '', hasFollowed: true }),
    };
    const notices = await openHub({}, { host, tuned: { followDouyinToUnlockLevelOrder6: true } });
    await open(button, 'wiveByEasterEggPrefab');
    // The second tap on followAweme comes after the reward, so it may only bring the notice, and
    // 26 stays in the list once.
    await play(tap('receive'), wait(0.5), tap('followAweme'), wait(0.3));
    expect([special(), notices]).toEqual([[26], ['你已获得奖励，\n重复关注不可获得奖励']]);
  },
);

test('codes bring dragons, each once, when their chapter is open', async () => {
  const tuned = { levelExchangeInStartSceneV2: { wifesPassword: ['111111', '222222', '333333'] as never } };
  const notices = await openHub({ lastLevel2_20: '1' }, { tuned });
  await open('exchange_in_StartScene', 'LevelExchange');
  const write = async (text: string) => {
    // The text is put straight into the box, as if typed; the OK button then reads it.
    nodeAt('editBox')!.get(EditBox)!.text = text;
    await play(wait(0.6), tap('LevelExchange/background/ok'), wait(0.2));
  };
  // One refusal for each: nothing written, a code with a leading space, which is not trimmed away,
  // and a right code whose chapter is still closed.
  for (const text of ['', ' 111111', '333333']) await write(text);
  // splice empties the list as it reads it, so that the next comparison sees new notices only.
  expect(notices.splice(0)).toEqual(['请先输入兑换码', '兑换码错误或无法识别', '未达到解锁条件，\n请先解锁紫禁城']);
  // The panel that introduces the dragon can't be had. The code must not be used up by that:
  // nobody is added, and the same code works once the mock is gone.
  const lost = vi.spyOn(prefabs, 'ask').mockImplementation((_, answer) => answer?.(new Error('offline')));
  await write('111111');
  expect([special(), notices.splice(0)]).toEqual([[], ['没能打开，请再试一次']]);
  lost.mockRestore();
  await write('111111');
  await until(() => nodeAt('wiveByEasterEggPrefab')?.alive);
  await play(wait(0.3), tap('receive'), wait(0.3));
  expect(nodeAt('editBox')!.get(EditBox)!.text).toBe('');
  await write('111111');
  expect([special(), notices.splice(0)]).toEqual([[54], ['您已兑换过这一只坐骑了，\n不能重复兑换']]);
  await write('222222');
  await until(() => nodeAt('wiveByEasterEggPrefab')?.alive);
  await play(wait(0.3), tap('receive'), wait(0.5));
  // After the second dragon the panel and its button are gone, though the third code was refused.
  expect([special(), nodeAt('LevelExchange'), nodeAt('exchange_in_StartScene')!.active]).toEqual([
    [54, 55],
    undefined,
    false,
  ]);
});

test('five videos bring back what was lost, and nothing twice', async () => {
  // Four of five videos are counted for the companions and three for the levels, so the first
  // needs one more tap and the second two.
  const kept = {
    UnlockWifeVideoFrequency: '4',
    UnlockLevelsVideoFrequency: '3',
    wifeInfoKey: JSON.stringify({ count: 1, currentID: 8, IDArray: [8] }),
    easterEggWifeInfoKey: JSON.stringify({ count: 1, currentID: 14, IDArray: [14] }),
  };
  const notices = await openHub(kept, { tuned: { compensateStorageClearError: true } });
  await open('compensateStorageClearErrorBtn', 'StartCompensateStorageClearError');
  await play(tap('UnlockWifeButton'), wait(0.6), tap('UnlockWifeButton'), wait(0.6));
  expect(notices.splice(0)).toEqual(['已为您解锁历史皮肤', '您已解锁了全部历史皮肤']);
  // Who was there stays in front, and the missing ones follow without a second 8.
  expect(memory.getWifeInfo().IDArray).toEqual([8, 7, 9, 10, 11, 12]);
  // The ids 13 to 27, from fifteen keys of 0 to 14, and 34 to 39; 14 was kept before and may
  // appear just once. A copy is sorted, so the kept list stays untouched.
  expect([...special()].sort((a, b) => a - b)).toEqual(
    [...Array(15).keys()].map(id => id + 13).concat([34, 35, 36, 37, 38, 39]),
  );
  await play(tap('UnlockLevelsButton'), wait(0.6));
  // The fourth video only moves the counter; the levels come with the fifth.
  expect([memory.getLastLevel(), nodeAt('unlockLevelsVideoFrequencyLabel')!.get(Label)!.text]).toEqual([1, '4/5']);
  await play(tap('UnlockLevelsButton'), wait(0.6));
  expect([memory.getLastLevel(), memory.getLastLevel2(), memory.getLastLevelArrayOf20Range().length]).toEqual([
    100,
    levelCountOf(2),
    100,
  ]);
  // The hub behind the panel still shows the chapter as locked, and catches up after the panel is
  // closed.
  const lock = 'button3(LevelOrder2)/lock';
  expect(nodeAt(lock)!.active).toBe(true);
  await play(tap('StartCompensateStorageClearError/paper/close'));
  await until(() => !nodeAt(lock)!.active);
});
