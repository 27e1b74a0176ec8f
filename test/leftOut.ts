import { browserProgram } from '../tools/browser.ts';

/** After all other tests it says what was left out. */
export const teardown = () => {
  if (!browserProgram()) console.warn('No Chromium was found, so the game was not tried out in a real browser.');
};
