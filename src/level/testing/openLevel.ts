import '../../scenery.ts';
import { settings } from '../../core/settings.ts';
import { nodeAt, openScene } from '../../engine/scenes.ts';
import { pause, play, tap, wait } from '../../engine/testing/play.ts';
import { until } from '../../engine/testing/waiting.ts';
import { keepPicturesAt } from '../../engine/textures.ts';
import { theLevel } from '../played.ts';

keepPicturesAt(settings.imageHost);

/** A level that asks for names begins without them. */
export async function openLevel(name: string) {
  let answer: { fault?: Error } | undefined;
  pause();
  openScene(name, fault => {
    answer = { fault };
  });
  await until(() => answer, `${name} opens`);
  if (answer!.fault) throw answer!.fault;
  await play(wait(0.2));
  const level = theLevel();
  if (nodeAt('CustomTextLayer')) {
    await until(() => level.isAllUsefulResHasData(), `${name} has its pictures`);
    // A finger that follows at once at the same place would still belong to this tap.
    await play(tap('directStart'), wait(0.4));
  }
  return level;
}
