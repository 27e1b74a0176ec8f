import '../../scenery.ts';
import { settings } from '../../core/settings.ts';
import { openScene, stage } from '../../engine/scenes.ts';
import { pause, play, wait } from '../../engine/testing/play.ts';
import { keepPicturesAt } from '../../engine/textures.ts';
import { Level } from '../Level.ts';
import { comes } from './sees.ts';

keepPicturesAt(settings.imageHost);

export async function openLevel(name: string) {
  let answer: { fault?: Error } | undefined;
  pause();
  openScene(name, fault => {
    answer = { fault };
  });
  await comes(name, () => answer);
  if (answer!.fault) throw answer!.fault;
  await play(wait(0.2));
  return stage().getBelow(Level)!;
}
