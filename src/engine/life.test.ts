/*
 * Checks the life of components and scenes: the order of loads, starts and ends, the order of work
 * within a frame, timers, copies, and what happens when something throws. Components and callbacks
 * write into one shared list, `told`, which is then compared as a whole, so a call too many fails
 * a test just as a missing one does. Frames run only when a test asks for them; between them
 * touches and arrivals wait.
 */
import { beforeEach, expect, test } from 'vitest';
import { call } from './actions.ts';
import { arrive } from './arrivals.ts';
import { Component } from './component.ts';
import { restingTime } from './frame.ts';
import { node, type Plan } from './plan.ts';
import { beforeNextScene, openScene, scenes, stage } from './scenes.ts';
import { meanwhile } from './testing/meanwhile.ts';
import { frames, openWith } from './testing/scene.ts';
import { feedTouch } from './touches.ts';

let told: string[] = [];
// The empty scene is opened first and the list cleared after it, since the tellers of the test
// before may still tell of their end when their scene goes.
beforeEach(() => {
  openWith();
  told = [];
});

/** Tells what happens to it. */
class Teller extends Component {
  constructor(readonly name = '') {
    super();
  }
  tell(what: string) {
    told.push(`${this.name}${what}`);
  }
  onLoad() {
    this.tell('load');
  }
  start() {
    this.tell('start');
  }
  onEnable() {
    this.tell('on');
  }
  onDisable() {
    this.tell('off');
  }
  onDestroy() {
    this.tell('gone');
  }
}

/**
 * The blank after the name parts it from what is told: `a load`. With an empty name only the blank
 * is left, which is why one test trims.
 */
const teller = (name: string, ...children: Plan[]) => node(name, { with: () => [new Teller(`${name} `)] }, ...children);

test('every load of a scene comes before any start, parents first', () => {
  openWith(teller('a', teller('b')), teller('c'));
  frames(2);
  // Drops what `onEnable` tells, as only loads and starts are compared here.
  expect(told.filter(what => !what.endsWith('on'))).toEqual([
    'a load',
    'b load',
    'c load',
    'a start',
    'b start',
    'c start',
  ]);
});

test('a frame: what came from outside, starts, updates, actions, timers', () => {
  const box = openWith(node('box'))('box');
  class Busy extends Teller {
    update() {
      this.tell('update');
      delete (this as Partial<Busy>).update;
    }
    start() {
      super.start();
      // Actions have their turn after the starts, so one that is run here still comes in the same
      // frame.
      this.node.run(call(() => this.tell('action')));
    }
    onLoad() {
      // Set on loading, before the frame begins, this timer is already due in it.
      this.after(0, () => this.tell('timer'));
      this.node.on('touchstart', () => this.tell('touch'));
    }
  }
  [box.width, box.height] = [10, 10];
  box.attach(new Busy());
  feedTouch('down', 1, { x: 320, y: 568 });
  // Handed in after the touch and yet told before it: the frame's own order counts, not the order
  // of handing in.
  arrive(() => told.push('arrival'));
  // Attaching has already told `on`, which is no part of the frame.
  told = [];
  frames(1);
  expect(told).toEqual(['arrival', 'touch', 'start', 'update', 'action', 'timer']);
});

test('whatever fails in a frame, all else goes on', () => {
  const fail = () => {
    throw new Error('a fault');
  };
  class Faulty extends Component {
    update = fail;
  }
  const box = openWith(node('box', { size: [50, 50], with: () => [new Faulty(), new Component()] }))('box');
  // Listens before the one that tells, so the touch is told only if a failing listener does not
  // keep it from the next.
  box.on('touchstart', fail);
  for (const kind of ['touchstart', 'touchend']) box.on(kind, () => told.push(kind));
  box.run(call(() => told.push('action')));
  box.components[1].after(0, () => told.push('timer'));
  feedTouch('down', 1, { x: 320, y: 568 });
  feedTouch('up', 1, { x: 320, y: 568 });
  // The fault is not swallowed: it comes out of the frame, but the list shows that touches,
  // actions and timers had their turn all the same.
  expect(() => frames(1)).toThrow('a fault');
  expect(told).toEqual(['touchstart', 'touchend', 'action', 'timer']);
});

test('a component is loaded once, and rests while anything above it is hidden', () => {
  const find = openWith(node('room', { active: false }, teller('')));
  const room = find('room');
  frames(1);
  expect(told).toEqual([]);
  room.active = true;
  frames(1);
  room.active = false;
  room.active = true;
  frames(1);
  // Moving the child to another parent loads it no second time, and as it was shown before and
  // after, it tells neither `off` nor `on`.
  stage().add(room.children[0]);
  expect(told.map(what => what.trim())).toEqual(['load', 'on', 'start', 'off', 'on']);
});

test('what never came to life does not end, and what hides itself on loading does not start', () => {
  class Shy extends Teller {
    onLoad() {
      super.onLoad();
      this.node.active = false;
    }
  }
  const find = openWith(node('never', { active: false }, teller('')), node('shy', { with: () => [new Shy('shy ')] }));
  frames(1);
  find('never').destroy();
  find('shy').destroy();
  // The hidden one was never loaded, so it does not tell of its end. The shy one was loaded and
  // does, though it was never enabled or started.
  expect(told).toEqual(['shy load', 'shy gone']);
});

test('a copy is alike, has components of its own, and neither hears nor remembers anything', () => {
  const find = openWith(node('box', { at: [3, 4], with: () => [new Teller('box ')] }, node('lid', { opacity: 9 })));
  const box = find('box');
  box.on('knock', () => told.push('knock'));
  Object.assign(box.state, { open: true });
  frames(1);
  told = [];
  const copy = stage().add(box.copy());
  frames(1);
  copy.emit('knock');
  copy.x = 100;
  // All three come from the copy, whose teller bears the same name; the original had told its own
  // before the list was cleared. No `knock` is among them, as listeners are not copied.
  expect(told).toEqual(['box load', 'box on', 'box start']);
  expect(copy.get(Teller)!.node).toBe(copy);
  expect([copy.y, copy.children[0].opacity, copy.state, box.x]).toEqual([4, 9, {}, 3]);
});

// A frame lasts about a sixtieth of a second, so 0.05 seconds are up in the third frame and 0.1 in
// the sixth. A timer is known by its callback: setting the same one again while it is pending
// changes nothing, unless it is cancelled first.
test.each<[string, (timer: Component, call: () => void) => void, number[]]>([
  ['one in no time comes in the next frame', (timer, call) => timer.after(0, call), [1]],
  [
    'one that is pending keeps its time',
    (timer, call) => {
      timer.after(0.05, call);
      timer.after(0, call);
    },
    [3],
  ],
  [
    'one that was cancelled is set anew',
    (timer, call) => {
      timer.after(0.02, call);
      timer.cancel(call);
      timer.after(0.1, call);
    },
    [6],
  ],
  ['a repeating one first waits its interval', (timer, call) => timer.every(0.05, call), [3, 6, 9]],
  [
    'or as long as it is told, and stops after its times',
    (timer, call) => timer.every(0.05, call, { first: 0.1, times: 2 }),
    [6, 9],
  ],
  [
    'cancelling all leaves none',
    (timer, call) => {
      timer.every(0.05, call);
      timer.cancel();
    },
    [],
  ],
])('timers: %s', (_, set, expected) => {
  const box = openWith(node('box'))('box');
  const component = box.attach(new Component());
  let now = 0;
  const calls: number[] = [];
  // One callback serves for the whole case, so setting it twice concerns the same timer. It reads
  // `now` when it is called and so notes the number of the frame.
  set(component, () => calls.push(now));
  for (now = 1; now <= 10; now++) frames(1);
  expect(calls).toEqual(expected);
});

test('a timer that is set in a frame counts from the next one on, and may set itself again', () => {
  const component = openWith(node('box'))('box').attach(new Component());
  let calls = 0;
  const again = () => {
    calls++;
    component.after(0, again);
  };
  component.node.run(call(again));
  frames(1);
  // Actions run before timers, so the new timer could have come in this very frame. It must not,
  // or one that sets itself again with no delay would never let the frame end.
  expect(calls).toBe(1);
  frames(3);
  expect(calls).toBe(4);
});

test('of a scene that was left nothing goes on', () => {
  const box = openWith(node('box', { size: [50, 50] }))('box');
  const component = box.attach(new Component());
  const late = () => told.push('late');
  component.every(0, late);
  component.after(0.05, late);
  arrive(component.whileHere(late));
  box.on('touchend', late);
  feedTouch('down', 1, { x: 320, y: 568 });
  frames(1);
  // Until here the scene was running, and what it told was in order; only what comes after counts.
  told = [];
  // Still waiting when the scene changes, so `whileHere` has to drop it.
  arrive(component.whileHere(late));
  // Looks at the box when it is called, to show that the old scene is still whole at that moment.
  beforeNextScene(() => told.push(`${box.inScene ? 'whole' : 'broken'} before`));
  openScene('test');
  component.after(0, late);
  // The finger went down on the box of the old scene and is lifted in the new one; the box must
  // not hear of it.
  feedTouch('up', 1, { x: 320, y: 568 });
  frames(5);
  expect(told).toEqual(['whole before']);
  expect(restingTime()).toBe(Number.POSITIVE_INFINITY);
});

test('what fails while scenes change keeps nobody from the next one', () => {
  const fail = () => {
    throw new Error('a fault');
  };
  class Faulty extends Component {
    onLoad = fail;
    onDestroy = fail;
  }
  const faulty = () => node('', { with: () => [new Faulty()] });
  expect(() => openWith(faulty(), teller('a'))).toThrow('a fault');
  beforeNextScene(fail);
  expect(() => openWith(teller('b'))).toThrow('a fault');
  frames(1);
  // `a` is told of its end although its neighbour fails at that, and `b` is loaded although the
  // call before the change failed too. `a` never starts, since no frame ran while its scene was
  // open.
  expect(told.filter(what => !what.endsWith('on'))).toEqual(['a load', 'a off', 'a gone', 'b load', 'b start']);
});

test('of several scenes that are asked for the last one opens; one that cannot be built leaves the running one', async () => {
  openWith(node('old'));
  meanwhile(scenes, {
    async fetch(name) {
      // This one is fetched without trouble and fails only when it is built.
      if (name === 'broken')
        return () => {
          throw new Error('it has no node "door"');
        };
      return () => node(name)({});
    },
  });
  openScene('first');
  openScene('second');
  // Gives the promises of the replaced `fetch` a few turns to settle before the frame runs.
  await Promise.resolve()
    .then(() => {})
    .then(() => {});
  frames(1);
  expect(stage().children[0].name).toBe('second');
  let fault: Error | undefined;
  // The fault goes to the callback given here, so the frame itself does not throw.
  openScene('broken', found => (fault = found));
  await Promise.resolve()
    .then(() => {})
    .then(() => {});
  frames(1);
  expect(fault?.message).toContain('door');
  expect(stage().children[0].name).toBe('second');
});
