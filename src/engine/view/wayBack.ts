import { arrive } from '../arrivals.ts';
import { beforeNextScene, openScene, sceneName } from '../scenes.ts';

const AWAY = 'away';

/** The browser's way back leads from every scene to the first one, and only from there out of the game. */
export function leadBackTo(home: string) {
  const leave = () => {
    if (sceneName() === home && history.state !== AWAY) history.pushState(AWAY, '');
    beforeNextScene(leave);
  };
  beforeNextScene(leave);
  addEventListener('popstate', () =>
    arrive(() => {
      // The way forward leads nowhere.
      if (history.state === AWAY) return;
      if (sceneName() === home) history.back();
      else openScene(home);
    }),
  );
}
