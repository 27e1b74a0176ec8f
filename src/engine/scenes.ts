import { forEachAnyway } from './anyway.ts';
import { Node } from './node.ts';
import { type Answer, Shelf } from './shelf.ts';
import { dropOldPictures, textures } from './textures.ts';
import { dropTouches } from './touches.ts';

/** The play area in design pixels; it is always visible as a whole. */
export const AREA = { width: 640, height: 1136 };

/** Makes a scene's canvas anew for each visit. */
export type Maker = () => Node;

const noSource = async (name: string): Promise<Maker> => {
  throw new Error(`Nobody knows where "${name}" is`);
};

/** By name. The game says where they come from by setting `fetch`. */
export const scenes = new Shelf<Maker>(noSource);
/** Panels and figures that scenes add to themselves, by their resource path. */
export const prefabs = new Shelf<Maker>(noSource);

/** Scenes, panels or pictures are on their way. */
export const isFetching = () => [scenes, prefabs, textures].some(shelf => shelf.isBusy);

let root = new Node();
root.enterAsScene();
let running = '';
let coming = '';
let wanted = 0;
let lastActs: (() => void)[] = [];

/** The root of the running scene, with its origin in the lower left corner of the play area. */
export const stage = () => root;
export const sceneName = () => running;
/** The scene that was asked for and is not there yet. */
export const comingScene = () => coming;

/** A node of the running scene by its name, and from there on by names or places: 'hairs/1' is the second of them. */
export function nodeAt(path: string) {
  const [first, ...rest] = path.split('/');
  let node = root.named(first);
  for (const name of rest) node = node?.find(name) ?? node?.children[Number(name)];
  return node;
}

/** Calls back once, when the next scene is about to replace this one, which is still whole then. */
export function beforeNextScene(callback: () => void) {
  lastActs.push(callback);
}

function doLastActs() {
  const acts = lastActs;
  lastActs = [];
  forEachAnyway(acts, act => act());
}

function enterScene(name: string, canvas: Node) {
  running = name;
  coming = '';
  root = new Node('scene');
  Object.assign(root, AREA, { anchorX: 0, anchorY: 0 });
  canvas.moveTo(AREA.width / 2, AREA.height / 2);
  root.add(canvas);
  root.enterAsScene();
}

let complain = (fault: Error) => console.error('[scene]', fault);

/** Whom to tell of a scene that could not be opened, when whoever opened it doesn't care. */
export function onLostScene(tell: typeof complain) {
  complain = tell;
}

let mind = (_isAwaited: () => boolean) => {};

/** Whom to tell of a scene that is now waited for. */
export function onAwaitedScene(tell: typeof mind) {
  mind = tell;
}

/**
 * Replaces the running scene as soon as the new one is at hand; of several calls the last one counts.
 * A scene that can't be built leaves the running one as it is.
 */
export function openScene(name: string, done: Answer<Node> = fault => fault && complain(fault)) {
  const request = ++wanted;
  // Whoever taps again has waited since the first time.
  if (name !== coming) mind(() => name === coming);
  coming = name;
  scenes.ask(name, (fault, make) => {
    if (request !== wanted) return;
    let canvas: Node;
    try {
      if (!make) throw fault;
      canvas = make();
    } catch (fault) {
      done(fault as Error);
      if (request === wanted) coming = '';
      return;
    }
    // Whatever fails on the way, the player gets there.
    forEachAnyway(
      [
        doLastActs,
        () => root.destroy(),
        dropTouches,
        dropOldPictures,
        () => enterScene(name, canvas),
        () => done(undefined, root),
      ],
      turn => turn(),
    );
  });
}
