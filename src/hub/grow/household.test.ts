/*
 * Plays the growing household on the hub with taps and waits, and checks it by the nodes of the
 * scene, the stored progress and the notices. The helper arrive writes the kept progress, opens
 * StartScene and hands back the notices; open taps a button and waits for what it brings. Both
 * memory and online are shared instances, so a test that changes them after arriving acts on the
 * state that the hub reads, much as another tab would. Whatever delays or breaks a load has to be
 * set up before the step that asks for it.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { levelCountOf } from '../../core/chapters.ts';
import { GameConfig } from '../../core/GameConfig.ts';
import { grow } from '../../core/grow.ts';
import { judgeUpgrade } from '../../core/judgeUpgrade.ts';
import { OnlineConfig } from '../../core/OnlineConfig.ts';
import { draw, groupB } from '../../core/recruits.ts';
import { events } from '../../engine/events.ts';
import { centre } from '../../engine/geometry.ts';
import { Label } from '../../engine/label.ts';
import { machine } from '../../engine/machine.ts';
import { AREA, nodeAt, openScene, prefabs, sceneName, stage } from '../../engine/scenes.ts';
import { ScrollView } from '../../engine/scrollView.ts';
import { Sprite } from '../../engine/sprite.ts';
import { meanwhile } from '../../engine/testing/meanwhile.ts';
import { drag, play, tap, wait } from '../../engine/testing/play.ts';
import { atHand, pass, sees, until, within } from '../../engine/testing/waiting.ts';
import { textures } from '../../engine/textures.ts';
import { EventOnline } from '../../engine/tryAgain.ts';
import { stepBack } from '../../engine/wayOut.ts';
import type { Host } from '../../host/host.ts';
import { lateVideo } from '../../host/quiet.ts';
import { didNoticedVersion } from '../notice.ts';
import { visit } from '../testing/visit.ts';
import { receive } from './companions.ts';
import { houseManager } from './houseManager.ts';
import { wifeManager } from './wifeManager.ts';
import { loadPrefab } from './wive.ts';

const { Instance: memory } = GameConfig;
const { Instance: online, Status, Event } = OnlineConfig;

// Loads are made to fail on purpose further down, so console.error is muted for each test; a
// message printed there will not show in a run.
beforeEach(() => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
});

/**
 * Reads the first label that getBelow finds under the path, and throws when the node or its label
 * is not there, which fails the test at once.
 */
const read = (path: string) => nodeAt(path)!.getBelow(Label)!.text;
/**
 * Builds the stored form of a list of companions, with the last id as the current one: lives(1, 7)
 * gives count 2 and currentID 7, and lives() gives 0 for both.
 */
const lives = (...ids: number[]) =>
  JSON.stringify({ count: ids.length, currentID: ids.slice(-1)[0] ?? 0, IDArray: ids });

/** Somebody on the hub who has won so many levels. */
async function arrive(won: number, kept: Record<string, string> = {}, more: Parameters<typeof visit>[1] = {}) {
  // The stored level is the one to be played next, so arrive(3) keeps '4'. Entries in kept are
  // spread last and win over these defaults, which is how a test starts with hero '0'.
  const notices = await visit('StartScene', {
    kept: { lastLevel2: `${won + 1}`, currentHeroIDKey: '1', ...kept },
    ...more,
  });
  await until(() => nodeAt('growSystem'));
  await play(wait(0.1));
  return notices;
}
async function open(button: string, what: string) {
  await play(tap(button));
  // Being found is not enough: a closed list can stay in the scene with active false, so this
  // waits until the node is alive.
  await until(() => nodeAt(what)?.alive);
  await play(wait(0.8));
}

test('a new player frees the hero from his stone, and finds him there from then on', async () => {
  await arrive(0, { currentHeroIDKey: '0' });
  await until(() => nodeAt('stone'));
  receive(28);
  // A companion who arrives first must not bring out the hero's layer, his button or the tips
  // while he is still in the stone.
  expect(['roleLayer', 'btn_hero', 'tipsLabel'].filter(name => nodeAt(name)!.active)).toEqual([]);
  await play(tap('stone'), wait(0.5));
  expect([nodeAt('roleLayer')!.active, read('heroNameLabel'), memory.getCurrentHeroID()]).toEqual([true, '书童', 1]);
  expect(read('tipsLabel')).toBe('还有2关可以晋升');
});

test('no greeting covers the first congratulation: it waits for the next visit', async () => {
  // While the status is InReview no greeting is due, which lets the stone be tapped first; the
  // change to OnMarket then makes the greeting due while the congratulation is open.
  await arrive(0, { currentHeroIDKey: '0' }, { tuned: { status: Status.InReview } });
  await until(() => nodeAt('stone'));
  await play(tap('stone'));
  online.status = Status.OnMarket;
  events.emit(Event.Update);
  // Waits until the greeting is loaded; otherwise its absence below would only show that it was
  // still on its way.
  await until(() => prefabs.at('common/StartNotice/StartNotice'));
  await play(wait(0.6));
  expect([nodeAt('congratulation')!.alive, nodeAt('StartNotice'), didNoticedVersion()]).toEqual([
    true,
    undefined,
    false,
  ]);
  // The version was not marked as noticed, so opening the scene again has to bring the greeting.
  openScene('StartScene');
  await sees('StartNotice');
});

test('who has played for long is told nothing that he knows', async () => {
  await arrive(363);
  // The version comes to count as noticed without a greeting; the short wait after it gives a
  // wrong one time to show up.
  await until(didNoticedVersion);
  await play(wait(0.1));
  expect(nodeAt('StartNotice')).toBeUndefined();
});

test.each([false, true])('rays turn, but not for whoever wants less motion: %s', async isCalm => {
  meanwhile(machine, { isCalm });
  await arrive(0, { currentHeroIDKey: '0' });
  await until(() => nodeAt('glory'));
  // For a calm machine within has to answer false, so the light must not have turned at all in the
  // whole span of 15.
  expect(await within(15, () => nodeAt('glory/light')!.rotation > 0)).toBe(!isCalm);
});

test('the hub lives for as long as it is open', async () => {
  await arrive(60, { wifeInfoKey: lives(1), easterEggWifeInfoKey: lives(55) });
  await play(wait(60));
  // Position, rotation and scale are joined into one string, so a change in any of the three
  // counts as movement. A change of y alone does not.
  const looks = () => [...stage().branch()].map(node => ({ node, look: `${node.x} ${node.rotation} ${node.scale}` }));
  const moved = new Set<string>();
  // 240 rounds of wait(0.5) watch the hub for 120 in all. Looks are compared by index, so the
  // stage must keep the number and order of its nodes from one round to the next.
  for (let before = looks(), left = 240; left > 0; left--) {
    await play(wait(0.5));
    const now = looks();
    for (const [index, { node, look }] of now.entries()) if (look !== before[index].look) moved.add(node.name);
    before = now;
  }
  expect([...moved]).toEqual(expect.arrayContaining(['head', 'wife_1', 'start_hand', 'button3', 'light']));
});

// One level won tells him from a new player: hero '0' is then read as the first rank, and no stone
// appears.
test('whoever has played without him finds him in his first rank', async () => {
  await arrive(1, { currentHeroIDKey: '0' });
  expect([nodeAt('stone'), nodeAt('roleLayer')!.active, read('heroNameLabel')]).toEqual([undefined, true, '书童']);
});

/** Pictures of such names come when the answer is called. */
function holdBack(name: string) {
  textures.makeRoom(0, () => 1);
  // The real fetch is taken before the spy replaces it; calling textures.fetch inside the mock
  // would call the mock again without end.
  const { fetch } = textures;
  let letIn = () => {};
  // The promise runs its function at once, so letIn is already the resolver when it is returned.
  // After one call, fetches that wait and those that come later both go through.
  const opened = new Promise<void>(resolve => (letIn = resolve));
  vi.spyOn(textures, 'fetch').mockImplementation(async address => {
    if (address.includes(name)) await opened;
    return fetch(address);
  });
  return letIn;
}

test('he is seen as a whole or not at all, however late his face comes', async () => {
  // Only the face is held back, yet head and foot must stay without a picture too, since the hero
  // is dressed in one go.
  const letIn = holdBack('mouth');
  await arrive(10);
  const seen = () => ['foot', 'head', 'head/mouth'].map(part => !!nodeAt(`hero/${part}`)!.get(Sprite)!.picture);
  await play(wait(0.5));
  expect(seen()).toEqual([false, false, false]);
  letIn();
  await until(() => seen().every(Boolean));
});

// Four wins allow two rises, from rank 1 to 3. The button stays after the first and goes after the
// second.
test('he rises by one rank each time, as long as his levels allow it', async () => {
  await arrive(4);
  await open('btn_hero', 'upgradeHeroPrefab/container');
  expect(read('subtitle')).toBe('恭喜你，成为管家！');
  await play(tap('ok'), wait(0.3));
  expect([read('heroNameLabel'), nodeAt('btn_hero')!.active]).toEqual(['管家', true]);
  await open('btn_hero', 'upgradeHeroPrefab/container');
  // Stepping back does the work of the ok button here, because news makes its button the way out
  // when no cross is given. The rank was raised when the popup started, so it counts either way.
  stepBack();
  await play(wait(0.3));
  expect([read('heroNameLabel'), nodeAt('btn_hero')!.active]).toEqual(['学究', false]);
});

test('whoever can not be seen without a network comes when it is back', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const { fetch } = textures;
  textures.makeRoom(0, () => 1);
  const isHouse = (address: string) => address.includes('house_4');
  // Only the picture of house 4 is refused; all others still load, so the hub itself opens as
  // usual.
  const lose = async (address: string) => (isHouse(address) ? Promise.reject(new Error('offline')) : fetch(address));
  vi.spyOn(textures, 'fetch').mockImplementation(lose);
  await arrive(60, { currentHouseIDKey: '4' });
  await play(wait(0.5));
  const picture = () => nodeAt('house')!.get(Sprite)!.picture;
  expect(picture()).toBe('');
  // The real fetch has to be back before the event goes out, or the new attempt would fail like
  // the first.
  vi.mocked(textures.fetch).mockImplementation(fetch);
  events.emit(EventOnline);
  await until(picture);
});

test('his house is rebuilt as far as his levels allow it', async () => {
  await arrive(3);
  await play(tap('btn_House'), wait(1.5));
  expect([memory.getCurrentHouseID(), nodeAt('btn_House')!.active]).toEqual([2, false]);
});

// The first case answers with an error, the second does not answer at all; the house must be
// raised in both.
test.each<[string, typeof prefabs.ask]>([
  ['can not be had', (_, answer) => answer?.(new Error('offline'))],
  ['hang in the network', () => {}],
])('a house is his, also when its builders %s', async (_, lose) => {
  await arrive(3);
  const { ask } = prefabs;
  // Only the path of the builders is lost. The call goes through prefabs because ask was taken off
  // its object and would lose its this.
  vi.spyOn(prefabs, 'ask').mockImplementation((path, answer) =>
    (path.endsWith('upgradeHousePrefab') ? lose : ask).call(prefabs, path, answer),
  );
  await play(tap('btn_House'), wait(2.5));
  // Checks the stored house and the drawn one apart, as either could be raised without the other.
  expect([memory.getCurrentHouseID(), nodeAt('house')!.get(houseManager)!.currentID]).toEqual([2, 2]);
});

test('the list of houses ends where the ladder does', async () => {
  // Index 2 is house 3, since ids count from 1; with -1 as its next id the ladder ends there.
  vi.spyOn(grow.buildData[2], 'nextId', 'get').mockReturnValue(-1);
  await arrive(3);
  await open('house', 'growSystemList');
  expect(
    nodeAt('growSystemList')!
      .getAllBelow(Label)
      .map(({ text }) => text),
  ).toEqual(expect.arrayContaining(['宅院', '土坯房', '完成第5关']));
  expect(nodeAt('list')!.getAllBelow(Label)).toHaveLength(6);
});

describe('companions', () => {
  test('are drawn among those who are not there yet, one or two of them from the second group', async () => {
    await arrive(60, { wifeInfoKey: lives(1, 7), easterEggWifeInfoKey: lives(8) });
    // The draw is random, so it is repeated 50 times: three different ids, one or two of them from
    // groupB, and none of 1, 7 and 8, who live here already.
    for (let count = 0; count < 50; count++) {
      const drawn = draw();
      const fromB = drawn.filter(id => groupB.includes(id)).length;
      expect([new Set(drawn).size, [1, 2].includes(fromB), drawn.some(id => [1, 7, 8].includes(id))]).toEqual([
        3,
        true,
        false,
      ]);
    }
    // Together with 1, who was there on arrival, this brings in everybody from 1 to 13, and the
    // draw has to manage with the seven ids listed below.
    memory.setWifeInfo(20, 13);
    for (let id = 2; id <= 12; id++) memory.setWifeInfo(20, id);
    expect(draw().every(id => [17, 18, 19, 23, 27, 37, 38].includes(id))).toBe(true);
  });

  test('move in from behind a door, and a video brings somebody else instead', async () => {
    await arrive(14);
    await open('btn_wife', 'wivePrefab');
    await play(tap('mainLayer/1'), wait(1.5));
    const [first] = memory.getWifeInfo().IDArray;
    expect(read('hint')).toMatch(/想住进.+再选一次就换别人/);
    await play(tap('again'), wait(0.3));
    expect(read('hint')).toBe(`敲开一扇门，换下${grow.wife[first - 1].name}`);
    await play(tap('mainLayer/0'), wait(1.5));
    const [second, ...more] = memory.getWifeInfo().IDArray;
    // An empty rest shows that the second took the place of the first instead of moving in beside
    // him.
    expect([second === first, more]).toEqual([false, []]);
    await play(tap('ok'), wait(0.3));
    expect(
      nodeAt('wifeLayer')!
        .getAllBelow(wifeManager)
        .map(({ id }) => id),
    ).toEqual([second]);
  });

  test('are not announced when nobody is left to come', async () => {
    // Everybody who can be drawn except 38, so one companion is still to come.
    const recruits = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 17, 18, 19, 23, 27, 37];
    await arrive(levelCountOf(1), {
      easterEggWifeInfoKey: lives(...recruits),
      currentHeroIDKey: '24',
      currentHouseIDKey: '23',
    });
    // With hero 24 and house 23 a companion is all that is left to gain; once 38 has come, nothing
    // can be upgraded.
    expect([judgeUpgrade.canUpGradeAnyOne(), read('tipsLabel')]).toEqual([true, '现在就可以招贤']);
    receive(38);
    expect([judgeUpgrade.canUpGradeAnyOne(), judgeUpgrade.getTipsLabel().tipsString]).toEqual([
      false,
      '官位、宅院、贤才都已圆满',
    ]);
    // Put back to rank 10, the hero has something to reach again, and a full house of companions
    // must not hide that from the tips.
    memory.setItem('lastLevel2', '50');
    memory.setItem('currentHeroIDKey', '10');
    expect(judgeUpgrade.getTipsLabel().tipsString).toMatch('晋升');
  });

  test('stand in the middle when only one is left, and can only be left once the door is open', async () => {
    const recruits = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 17, 18, 19, 23, 27, 37];
    await arrive(levelCountOf(1), { easterEggWifeInfoKey: lives(...recruits) });
    await open('btn_wife', 'wivePrefab');
    expect(read('hint')).toBe('温馨提示：敲开一扇门，贤才就住进藏宝阁');
    // The step back is taken up, as true tells, but the popup stays: the next line still finds a
    // door to tap.
    expect([centre(nodeAt('mainLayer/0')!.worldBox).x, stepBack()]).toEqual([AREA.width / 2, true]);
    await play(wait(0.3), tap('mainLayer/0'), wait(1.5));
    expect(read('hint')).toBe('真琴想住进藏宝阁');
    // With nobody left to change for, again is hidden and ok moves to the middle; now that the
    // door is open, stepping back closes the popup.
    expect([centre(nodeAt('ok')!.worldBox).x, nodeAt('again')!.active, stepBack()]).toEqual([
      AREA.width / 2,
      false,
      true,
    ]);
    await play(wait(0.3));
    expect([nodeAt('wivePrefab'), memory.getWifeInfo().currentID]).toEqual([undefined, 38]);
  });

  test.each(['before', 'after'])(
    'come one for each place: another tab is quicker %s the doors are seen',
    async when => {
      const notices = await arrive(14, { wifeInfoKey: lives(1) });
      // Writing to memory directly stands for the other tab: 7 takes the one free place before the
      // popup has come.
      if (when === 'before') memory.setWifeInfo(2, 7);
      await play(tap('btn_wife'));
      await until(() => nodeAt('wivePrefab'));
      if (when === 'after') {
        await play(wait(0.8));
        // Here the doors are in sight already, so the loss is only noticed when one of them is
        // tapped.
        memory.setWifeInfo(2, 7);
        await play(tap('mainLayer/1'));
      }
      await play(wait(0.5));
      expect([nodeAt('wivePrefab'), nodeAt('btn_wife')!.active, memory.getWifeInfo().IDArray, notices]).toEqual([
        undefined,
        false,
        [1, 7],
        ['慢了一步，贤才已经安家啦'],
      ]);
    },
  );

  test('can be changed for others, but not those whom another tab has brought', async () => {
    const { adKit, come } = lateVideo();
    await arrive(60, {}, { host: { adKit } });
    await open('btn_wife', 'wivePrefab');
    await play(tap('mainLayer/1'), wait(1.5));
    const [first] = memory.getWifeInfo().IDArray;
    // The other tab brings 38 while the change of the first is still waiting for its video.
    memory.setWifeInfo(6, 38);
    // The video comes when the popup is closed already: it opens again.
    await play(tap('again'), tap('ok'), wait(0.5));
    come();
    await until(() => nodeAt('wivePrefab')?.alive);
    await play(wait(0.8), tap('mainLayer/1'), wait(1.5));
    const [second, ...others] = memory.getWifeInfo().IDArray;
    // The new one stands where the first stood, and 38 keeps his place behind: the change replaces
    // one id, not the last of the list.
    expect([second === first, others]).toEqual([false, [38]]);
  });

  test('whom a video was to change are worth a key when he has left the hub by then', async () => {
    const { adKit, come } = lateVideo();
    const notices = await arrive(60, {}, { host: { adKit } });
    await open('btn_wife', 'wivePrefab');
    // Asks for the video, closes the popup and leaves the scene in this order, so the video ends
    // when there is no hub to open the doors on.
    await play(tap('mainLayer/1'), wait(1.5), tap('again'), tap('ok'), wait(0.5));
    openScene('LevelSelectSceneV2');
    await until(() => sceneName() === 'LevelSelectSceneV2');
    come();
    await play(wait(0.1));
    expect([memory.getPropTipsCard(), notices]).toEqual([1, ['恭喜获得1把钥匙']]);
  });

  test('stand on the ridge in rows of ten, dogs in the yard; the others are in the pavilion', async () => {
    const row = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11];
    await arrive(levelCountOf(1), {
      wifeInfoKey: lives(...row),
      easterEggWifeInfoKey: lives(41, 52, 30, 999),
      WifeLayerOtherCanShow: '1',
    });
    // Ten in a row stand 60 apart, from -270 to 270, and the eleventh begins a new row at y -76.
    // The dog 52 is wife_12 because names count through both lists: 41 has index 11 although he is
    // not drawn here.
    const seen = nodeAt('wifeLayer')!.children.map(({ name, x, y }) => `${name} ${x} ${y}`);
    expect([seen.length, seen[0], seen[9], seen[10], seen[11]]).toEqual([
      12,
      'wife_0 -270 20',
      'wife_9 270 20',
      'wife_10 -270 -76',
      'wife_12 -240 -260',
    ]);
    await open('wifeLayer(other)', 'wifeLayerOther');
    // Only 41 and 30 are here. The unknown id 999 appears neither on the hub nor in the pavilion.
    expect(
      nodeAt('wifeOtherLayer')!
        .getAllBelow(wifeManager)
        .map(({ id }) => id),
    ).toEqual([41, 30]);
  });

  test('open their list, dogs and dragons too; who is unknown is a shadow', async () => {
    await arrive(60, { easterEggWifeInfoKey: lives(52) });
    await open('wife_0', 'wifeSystemList');
    const colours = nodeAt('wifeSystemList')!
      .getAllBelow(wifeManager)
      .map(({ id, foot }) => `${id} ${foot.color}`);
    // The feet of 52, who lives here, keep their colours under white; those of 1, who has not
    // come, are painted black.
    expect([colours.length, colours.includes('52 #ffffff'), colours.includes('1 #000000')]).toEqual([50, true, true]);
  });

  test('have a list that opens where it was left', async () => {
    await arrive(60, { wifeInfoKey: lives(1) });
    const list = () => nodeAt('wifeSystemList/paper/list')!.get(ScrollView)!;
    await open('wife_0', 'wifeSystemList');
    await play(wait(0.5), drag('box_5', [0, 500]), wait(2));
    const { offset } = list();
    // The offset is kept from this first visit and compared after reopening.
    expect(offset).toBeGreaterThan(400);
    await play(tap('wifeSystemList/paper/close'), wait(0.5));
    // Closing only switches the list off; the node stays, and its scroll offset with it.
    expect(nodeAt('wifeSystemList')!.active).toBe(false);
    await open('wife_0', 'wifeSystemList');
    expect([nodeAt('wifeSystemList')!.alive, list().offset]).toEqual([true, offset]);
  });

  test('have a place in their list before their pictures come', async () => {
    await arrive(60, { wifeInfoKey: lives(1) });
    await until(() => nodeAt('wife_0')!.get(wifeManager)!.firstResLoaded);
    // The underscore at the end keeps the match to companion 7 alone; without it 'wife_7' would
    // also fit any longer number that begins with 7.
    const letIn = holdBack('wife_7_');
    await open('wife_0', 'wifeSystemList');
    const awaited = (id: number) => nodeAt(`box_${id}`)!.find('somebody')?.alive ?? false;
    await until(() => !awaited(8));
    expect(awaited(7)).toBe(true);
    letIn();
    await until(() => !awaited(7));
  });

  test.each(['receive', 'close'])('with a secret are given by either button: %s', async button => {
    await arrive(60);
    const onReceived = vi.fn();
    // Two calls here and two taps below must add up to one gift: the id is stored once and
    // onReceived runs once.
    for (const _ of ['called', 'called again']) loadPrefab(52, { onReceived });
    await until(() => nodeAt('wiveByEasterEggPrefab')?.alive);
    await play(wait(0.3), tap(`wiveByEasterEggPrefab/paper/${button}`), tap('receive'), wait(0.4));
    expect([memory.getEasterEggWifeInfo().IDArray, onReceived.mock.calls.length]).toEqual([[52], 1]);
    expect(nodeAt('wiveByEasterEggPrefab')).toBeUndefined();
    expect(nodeAt('wife_0')!.get(wifeManager)!.id).toBe(52);
  });

  test('come with a fresh start when they can not be had, unless the player has gone on', async () => {
    const begin = vi.fn();
    let answer: Parameters<Host['freshStart']>[0] = () => {};
    await arrive(60, {}, { host: { freshStart: tell => (answer = tell) } });
    // The answer inside the mock is the callback of ask and hides the outer one, which keeps what
    // freshStart was given.
    const lost = vi.spyOn(prefabs, 'ask').mockImplementation((_, answer) => answer?.(new Error('replaced')));
    loadPrefab(52);
    // The real ask has to be back before the list of houses is opened below, as that is asked for
    // as well.
    lost.mockRestore();
    answer(begin);
    expect(begin).toHaveBeenCalledExactlyOnceWith('StartScene 1');
    await open('house', 'growSystemList');
    // The same answer is given again, but with a list open it must not begin afresh, so the count
    // stays at one.
    answer(begin);
    expect(begin).toHaveBeenCalledOnce();
  });

  test('who fly come as soon as they have been won, and nothing covers the hub any more', async () => {
    await arrive(60);
    await open('top50_video', 'TopVideoLayer');
    receive(55);
    await play(wait(9));
    // While the video layer covers the hub, the flying companion waits beyond the right edge;
    // after closing he crosses to the left of 0.
    const before = nodeAt('wife_0')!.x;
    await play(tap('TopVideoLayer/menu/Button_close'));
    expect([before > AREA.width, await within(8, () => nodeAt('wife_0')!.x < 0)]).toEqual([true, true]);
  });

  test('may cost a video, which has to be seen to its end', async () => {
    const notices = await arrive(60, {}, { tuned: { easterEggWifeWiveByVideoAD: true }, video: 'left early' });
    loadPrefab(52);
    await until(() => nodeAt('wiveByEasterEggPrefab')?.alive);
    await play(wait(0.3), tap('receive'), wait(0.3));
    // The popup is still open after a video that was left early, so it has to be closed by hand,
    // and the cross gives nothing when a video is the price.
    expect(notices).toEqual(['中途退出视频\n无法领取']);
    await play(tap('wiveByEasterEggPrefab/paper/close'), wait(0.3));
    expect([memory.getEasterEggWifeInfo().IDArray, nodeAt('wiveByEasterEggPrefab')]).toEqual([[], undefined]);
  });

  test('who were sent away before the video came come all the same', async () => {
    const { adKit, come } = lateVideo();
    const notices = await arrive(60, {}, { tuned: { easterEggWifeWiveByVideoAD: true }, host: { adKit } });
    loadPrefab(52);
    await until(() => nodeAt('wiveByEasterEggPrefab')?.alive);
    // The tap on receive starts the video and the cross closes the popup before it ends; the gift
    // then comes with a notice instead.
    await play(wait(0.3), tap('receive'), tap('wiveByEasterEggPrefab/paper/close'), wait(0.5));
    come();
    await play(wait(0.1));
    expect([memory.getEasterEggWifeInfo().IDArray, notices]).toEqual([[52], ['神犬小七还是来了']]);
  });

  test('who were earned come even when nobody can announce them', async () => {
    await arrive(60);
    await until(() => nodeAt('Btn_wifeVideo')?.alive);
    vi.spyOn(prefabs, 'ask').mockImplementation((_, answer) => answer?.(new Error('offline')));
    loadPrefab(52);
    await play(tap('Btn_wifeVideo'), wait(0.1));
    // Only 28, earned by the video, is stored. Companion 52 was merely to be offered, and without
    // his popup he is not given.
    expect(memory.getEasterEggWifeInfo().IDArray).toEqual([28]);
  });
});

test('a video builds the pavilion, which then stays open', async () => {
  await arrive(10);
  await open('wifeLayer(other)', 'wifeOtherLayerLocker');
  await play(tap('unlock'));
  await until(() => nodeAt('wifeLayerOther'));
  await play(wait(0.5));
  // One step back has to leave neither the pavilion nor its locker behind; the next tap then opens
  // the pavilion directly.
  stepBack();
  await play(wait(0.3));
  expect([nodeAt('wifeLayerOther'), nodeAt('wifeOtherLayerLocker')]).toEqual([undefined, undefined]);
  await open('wifeLayer(other)', 'wifeLayerOther');
  expect(read('scroll')).toContain('这里还空着');
});

test('the pavilion says that it takes longer, and opens over nothing that was wanted since', async () => {
  const notices = await arrive(10, { WifeLayerOtherCanShow: '1' });
  const letIn = holdBack('wifeLayerOther');
  // Only setTimeout is faked, so the wait for the notice can be skipped while promises go on as
  // usual.
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  await play(tap('wifeLayer(other)'));
  await pass(3.1);
  expect(notices).toEqual(['网络有点慢，再等一下']);
  vi.useRealTimers();
  await open('house', 'growSystemList');
  // The pavilion may load now, but the list of houses was opened in the meantime and must stay on
  // top alone.
  letIn();
  await atHand('wifeLayerOther');
  await play(wait(0.5));
  expect([nodeAt('growSystemList')?.alive, nodeAt('wifeLayerOther')]).toEqual([true, undefined]);
});

test('the next rise is as many wins away, and what he can do now is not told as yet to come', async () => {
  await arrive(53, { currentHeroIDKey: '11', currentHouseIDKey: '10' });
  // Counted from the 53 levels won, 4 more make 57. The stored level is '54', and counting from
  // that would tell 3.
  expect(read('tipsLabel')).toBe('还有4关可以买房');
});
