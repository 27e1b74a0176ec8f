import '../../scenery.ts';
import { type Chapter, enterChapter } from '../../core/chapters.ts';
import { OnlineConfig } from '../../core/OnlineConfig.ts';
import { centre } from '../../engine/geometry.ts';
import { AREA, nodeAt, openScene, sceneName, stage } from '../../engine/scenes.ts';
import { keepIn, memoryStore } from '../../engine/store.ts';
import { drag, pause, play, tap, wait } from '../../engine/testing/play.ts';
import { until } from '../../engine/testing/waiting.ts';
import { type Host, useHost } from '../../host/host.ts';
import { quietAdKit, quietHost } from '../../host/quiet.ts';

const { Instance: online, Status } = OnlineConfig;
const shipped = { ...online, status: Status.OnMarket };

/** Waits for a scene, or for any other than the running one, until a tap there can't be half of a double one. */
export async function arrive(name?: string, from = sceneName()) {
  await until(() => (name ? sceneName() === name : sceneName() !== from));
  await play(wait(0.5));
}

interface Player {
  /** The chapter that was entered last. */
  chapter?: Chapter;
  /** What the store holds. */
  kept?: Record<string, string>;
  tuned?: Partial<typeof online>;
  video?: Parameters<typeof quietAdKit>[0];
  host?: Partial<Host>;
}

/** Opens a screen for such a player; gives the short notices that come up. */
export async function visit(name: string, { chapter = 1, kept = {}, tuned = {}, video, host }: Player = {}) {
  const notices: string[] = [];
  useHost(quietHost({ toast: text => notices.push(text), adKit: quietAdKit(video), ...host }));
  keepIn(memoryStore(kept));
  enterChapter(chapter);
  Object.assign(online, shipped, tuned);
  pause();
  openScene(name);
  await arrive(name, '');
  return notices;
}

/** Opens the older chapters, and pulls the list until this button can be reached. */
export async function reachOlder(button: string) {
  await play(tap('button(LevelOrderMoreOld)'), wait(0.6));
  while (centre(nodeAt(button)!.worldBox).x > AREA.width - 100) await play(drag('subButtons', [-300, 0], 1), wait(1));
}

/** Buttons that look as if a finger still lay on them. */
export const pressed = () => [...stage().branch()].filter(({ sway }) => sway).map(({ name }) => name);
