import { beforeEach, describe, expect, test, vi } from 'vitest';
import '../utils/AnalyticsQuenby.ts';
import { AudioManager } from '../core/AudioManager.ts';
import { enterChapter } from '../core/chapters.ts';
import { GameConfig } from '../core/GameConfig.ts';
import { OnlineConfig } from '../core/OnlineConfig.ts';
import { attachScript } from '../engine/bind.ts';
import { button } from '../engine/button.ts';
import { Component } from '../engine/component.ts';
import { events } from '../engine/events.ts';
import { Label } from '../engine/label.ts';
import { machine, type Texture } from '../engine/machine.ts';
import { node } from '../engine/plan.ts';
import { nodeAt, openScene, prefabs, sceneName, scenes } from '../engine/scenes.ts';
import { keepIn, memoryStore } from '../engine/store.ts';
import { meanwhile } from '../engine/testing/meanwhile.ts';
import { drag, play, rub, tap, tilt, wait } from '../engine/testing/play.ts';
import { atHand, pass, sees, until } from '../engine/testing/waiting.ts';
import { EventOnline } from '../engine/tryAgain.ts';
import { useHost } from '../host/host.ts';
import { quietAdKit, quietHost } from '../host/quiet.ts';
import { texts } from '../levels/LevelSorrel17/LevelSorrel17_30.scene.ts';
import { AnalyticsLevel } from '../utils/AnalyticsLevel.ts';
import { Toast } from '../utils/Toast.ts';
import { Level } from './Level.ts';
import { TextData } from './TextData.ts';
import { openLevel } from './testing/openLevel.ts';
import { openWithPanels } from './testing/openWithPanels.ts';
import { visit } from './testing/visit.ts';

const { Instance: memory } = GameConfig;
const { Instance: online, Status } = OnlineConfig;

/** What the world hears of a visit, in a few words. */
const diary: string[] = [];
const told = () => diary.splice(0).join(' ');
events.on(Level.EventPlayGame, level => diary.push(`begins:${level}`));
events.on(Level.EventOverGame, counts => diary.push(`ends:${Object.entries(counts).join()}`));

const read = (path: string) => nodeAt(path)!.get(Label)!.text;
const progress = () => [memory.getLastLevel(), memory.getCurrentLevel(), memory.getLastLevelArrayOf20Range()];

beforeEach(() => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  vi.spyOn(AudioManager.Instance, 'playEffectWX').mockImplementation(path => void diary.push(path.slice(12)));
  const reportAnalytics = (id: string, extra: object) => diary.push(`${id}:${Object.keys(extra)[0]}`);
  useHost(quietHost({ adKit: { ...quietAdKit(), reportAnalytics } }));
  keepIn(memoryStore({ currentHeroIDKey: '1' }));
  for (const screen of ['StartScene', 'LevelSelectSceneV2']) scenes.put(screen, () => node(screen)({}));
  enterChapter(1);
  online.status = Status.OnMarket;
});

test('a level is won after a wrong move, and leads to the next', async () => {
  const level = await openLevel('LevelSorrel17_30');
  await sees('LevelTopBar');
  expect(told()).toBe('View_show:GameUI_show begins:1 Chapter:Chapter_1_1');

  await play(tap('pig'));
  expect(told()).toBe('click lose');
  await sees('LevelPlayedResultLabel');
  expect(read('LevelPlayedResultLabel/words')).toBe(texts.over);
  expect(level.gameOver).toBe(false);

  await atHand('levels/LevelPlayedResult');
  await play(tap('baby'));
  expect(told()).toContain('click user_action:stage win');
  expect(progress()).toEqual([2, 1, [1, 2]]);
  expect(nodeAt('rightSprite')).toBeDefined();
  level.lose();
  level.win();
  expect([level.loseTime, level.winTime, told()]).toEqual([1, 1, '']);

  const result = await sees('LevelPlayedResult');
  await play(wait(1));
  expect(result.find('container')!.active).toBe(false);
  await play(wait(0.9));
  expect(read('LevelPlayedResult/container/background/text')).toBe('人类早就飞上月球啦！');
  told();
  await play(tap('traitFunctionV2Next'));
  await sees('fire');
  expect(told()).toBe(
    'NoAdBtn_Click:WinUI_NextBtn_Click ends:levelIndex,1,loseTime,1,winTime,1 View_show:GameUI_show begins:2',
  );
  expect(memory.getCurrentLevel()).toBe(2);
});

test('half of the right move brings the line, but no puzzled face', async () => {
  const level = await openLevel('LevelSorrel17_127');
  await play(rub('wood'));
  expect([level.loseTime, nodeAt('wrongSprite')]).toEqual([1, undefined]);
  await sees('LevelPlayedResultLabel');
});

test.each([
  ['the right thing, which wants to be dragged', 'LevelSorrel17_31', 'meat'],
  ['the wrong one in a picture that two fingers can turn', 'LevelSorrel17_357', 'boy3'],
])('a tap on %s clicks once', async (_, name, thing) => {
  await openLevel(name);
  await play(tap(thing));
  expect(told().match(/click/g)).toHaveLength(1);
});

test('a level of one chance is lost for good, and can be tried again', async () => {
  const level = await openLevel('LevelSorrel17_30');
  level.hasMoreOpportunitiesPlay = false;
  await sees('LevelTopBar');
  told();
  await play(tap('pig'));
  expect(told()).toContain('click lose user_action:stage');
  level.win();
  expect([level.gameOver, level.winTime]).toEqual([true, 0]);
  await sees('traitFunctionV2Replay');
  expect(progress()).toEqual([1, 1, [1]]);
  expect(read('LevelPlayedResult/container/background/text')).toBe(texts.over);
  expect(nodeAt('traitFunctionV2Next')!.active).toBe(false);
  await play(wait(0.7), tap('traitFunctionV2Replay'), wait(0.1));
  expect(told()).toContain('FailureUI_AgainBtn_Click ends:levelIndex,1,loseTime,1 View_show:GameUI_show begins:1');
});

test('nothing follows a level that was left', async () => {
  const level = await openLevel('LevelSorrel17_30');
  const heard = vi.fn();
  level.onAccelerometerChange = heard;
  level.setAccelerometerEnabled(true);
  level.win();
  expect(memory.isInLevel()).toBe(true);
  openScene('StartScene');
  await play(tilt('left'), wait(1.5));
  expect(nodeAt('LevelPlayedResult')).toBeUndefined();
  expect(heard).not.toHaveBeenCalled();
  expect([memory.isInLevel(), Level.InPlaying]).toEqual([false, false]);
});

test('with the right move a level is won, however soon the player leaves, and it sells no tips any more', async () => {
  memory.addPropTipsCard(1);
  vi.spyOn(AnalyticsLevel, 'get').mockReturnValue('counted');
  const level = await openWithPanels('LevelPell8_132');
  told();
  await play(drag('role', 'egg'), wait(0.3));
  expect([level.isAnswered, level.winTime]).toEqual([true, 0]);
  expect(told()).toContain('user_action:stage');
  await play(tap('preferredUseTipsCardTipsButton'), wait(0.3));
  expect([memory.getPropTipsCard(), nodeAt('LevelTips')!.active]).toEqual([1, false]);
  expect(memory.getWonLevels()).toEqual([level.levelIndex]);
});

test('a level that the chapter does not have speaks, but leaves no trace in it', async () => {
  enterChapter(2);
  const level = await openLevel('LevelSorrel17_30');
  const before = progress();
  memory.addPropTipsCard(1);
  await sees('preferredUseTipsCardTipsButton');
  await play(wait(0.3), tap('preferredUseTipsCardTipsButton'));
  expect(memory.getPropTipsCard()).toBe(1);
  await play(tap('pig'));
  await sees('LevelPlayedResultLabel');
  expect(read('LevelPlayedResultLabel/words')).toBe(texts.over);
  level.win(0.01);
  expect(level.levelIndex).toBe(-1);
  expect([memory.getLastLevel2(), memory.getCurrentLevel2(), progress()]).toEqual([0, 0, before]);
  await sees('traitFunctionV2Next');
  await play(wait(0.7), tap('traitFunctionV2Next'));
  expect(sceneName()).toBe('LevelSelectSceneV2');
});

describe('good news before the result', () => {
  class News extends Component {
    onDestroyCallback?(): void;
    showDelay() {}
    onDestroy() {
      this.onDestroyCallback?.();
    }
  }
  const news = () => {
    const popup = node('News')({});
    attachScript(popup, new News());
    return popup;
  };

  const { fetch } = prefabs;
  const winWith = async (load: () => Promise<typeof news>) => {
    keepIn(memoryStore());
    meanwhile(prefabs, { fetch: name => (name.endsWith('upgradeHeroPrefab') ? load() : fetch(name)) });
    const level = await openLevel('LevelSorrel17_30');
    level.win(0.5);
  };

  test('that can not be had leave the plain result', async () => {
    await winWith(async () => Promise.reject(new Error('offline')));
    await sees('traitFunctionV2Next');
  });

  test('that hang wait for the next win', async () => {
    let come = (_: typeof news) => {};
    await winWith(() => new Promise(resolve => (come = resolve)));
    await atHand('levels/LevelPlayedResult');
    await play(wait(1.9));
    expect(nodeAt('LevelPlayedResult')).toBeUndefined();
    await play(wait(0.2));
    await sees('traitFunctionV2Next');
    come(news);
    await play(wait(1));
    expect(nodeAt('News')).toBeUndefined();

    (await openLevel('LevelSorrel17_30')).win(0.5);
    await sees('News');
  });

  test('are read first', async () => {
    await winWith(async () => news);
    const popup = await sees('News');
    await play(wait(1));
    expect(nodeAt('LevelPlayedResult')).toBeUndefined();
    popup.destroy();
    await sees('traitFunctionV2Next');
  });

  test('tell of each house and of each place for a companion only once, all with the sentence of the win', async () => {
    keepIn(memoryStore({ lastLevel2: '8', currentHeroIDKey: '4' }));
    const folder = 'common/GrowSystem/prefab';
    await atHand(`${folder}/upgradeHousePrefabTips`, `${folder}/upgradeWifePrefabTips`);
    for (const panel of ['upgradeHousePrefabTips', 'upgradeWifePrefabTips', 'LevelPlayedResult']) {
      const level = await openLevel('LevelSorrel17_30');
      level.win(0.1);
      const words = (await sees(`${panel}/container`)).named('text')!.get(Label)!;
      expect(words.text).toBe(TextData.get(level.levelName)!.win);
    }
  });

  test('bring no result to a level that was left', async () => {
    await winWith(async () => news);
    await sees('News');
    openScene('StartScene');
    await play(wait(1));
    expect(nodeAt('LevelPlayedResult')).toBeUndefined();
  });
});

test('after a gap in the network the player has his way back at once', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  await atHand('levels/LevelTopBar');
  vi.spyOn(prefabs, 'ask').mockImplementationOnce((_, answer) => answer?.(new Error('offline')));
  await openLevel('LevelSorrel17_30');
  await play(wait(1));
  expect(nodeAt('LevelTopBar')).toBeUndefined();
  events.emit(EventOnline);
  await play(wait(0.1));
  expect(nodeAt('back')!.alive).toBe(true);
});

test.each<[string, number, typeof prefabs.ask]>([
  ['is lost', 0.6, (_, answer) => answer?.(new Error('offline'))],
  ['hangs', 4.6, () => {}],
])(
  'when the result screen %s, the player hears how it went, and gets to the choice of levels',
  async (_, seconds, ask) => {
    const level = await openLevel('LevelSorrel17_30');
    vi.spyOn(console, 'error').mockImplementation(() => {});
    vi.spyOn(prefabs, 'ask').mockImplementation(ask);
    const say = vi.spyOn(Toast, 'show');
    level.win(0.5);
    await play(wait(seconds));
    expect([sceneName(), say.mock.lastCall![0]]).toEqual([
      'LevelSelectSceneV2',
      expect.stringMatching(/恭喜过关.*\n.*网络/),
    ]);
  },
);

describe('whoever is stuck', () => {
  test('is offered more with every wrong move', async () => {
    online.levelStrategyShowAfterLose = 12;
    online.levelForceVideo = { loseFrequency: 13, moveInterval: 0 };
    const level = await openLevel('LevelSorrel17_30');
    await sees('LevelTopBar');
    const offers = ['tipsButton', 'addTipsCardButton', 'LevelForceVideo', 'LevelStrategy'];
    const after = async (moves: number) => {
      while (level.loseTime < moves) level.lose();
      await play(wait(0.1));
      return offers.filter(name => nodeAt(name)?.active);
    };
    expect(await after(9)).toEqual([]);
    expect(await after(10)).toEqual(['tipsButton']);
    expect(await after(13)).toEqual(['tipsButton', 'LevelForceVideo']);
    await sees('LevelStrategy');
    expect(await after(15)).toEqual(offers);
    expect(level.node.children.filter(({ name }) => /Label|Strategy/.test(name))).toHaveLength(2);
  });
});

test('the puzzle shows as a whole, its buttons sleep until then, and who waits for long hears why', async () => {
  let arrive = () => {};
  const picture = () => new Promise<Texture>(resolve => (arrive = () => resolve({ width: 1, height: 1 })));
  meanwhile(machine, { picture });
  class Late extends Level {
    onStart() {
      this.setNetWorkFrameTexture('/late.png');
    }
  }
  const say = vi.spyOn(Toast, 'show');
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  const { level, told, tell } = await visit(
    Late,
    button('ok', () => tell('pressed'), { size: [100, 100] }),
  );
  await play(tap('ok'));
  expect([nodeAt('ok')!.opacity, told(), say.mock.calls]).toEqual([0, '', []]);
  await pass(3.1);
  expect(say.mock.calls).toEqual([['网络有点慢，再等一下']]);
  vi.useRealTimers();
  arrive();
  await until(() => level.isAllUsefulResHasData());
  await play(tap('ok'));
  expect([nodeAt('ok')!.opacity, told()]).toEqual([255, 'pressed']);
});

test.each([
  // It asks for names meanwhile.
  ['LevelPell12_37', 'CustomTextLayer', 'mainlayer'],
  // The petal in its question is the answer.
  ['LevelPell8_10', 'title', 'title_2/0'],
])('while the pictures of %s are on the way, %s is to be seen, but not yet %s', async (name, early, late) => {
  let arrive = () => {};
  const come = new Promise<void>(resolve => (arrive = resolve));
  const { picture } = machine;
  meanwhile(machine, { picture: (...asked) => come.then(() => picture(...asked)) });
  openScene(name);
  await until(() => sceneName() === name);
  await sees(early);
  await play(wait(0.5));
  expect([nodeAt(early)!.opacity, nodeAt(late)!.opacity]).toEqual([255, 0]);
  arrive();
  await until(() => nodeAt(late)!.opacity);
  expect([nodeAt(early)!.opacity, nodeAt(late)!.opacity]).toEqual([255, 255]);
});
