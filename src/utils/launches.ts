import { host, isInDouyin, type Launch } from '../host/host.ts';

/** What is told of a launch. Whatever else the app knows may be about the player, and stays there. */
const known = ['scene', 'launch_from', 'location'];

export const publicPart = (launch: Launch) =>
  Object.fromEntries(
    known.map(name => [name, launch[name]]).filter(([, value]) => ['string', 'number'].includes(typeof value)),
  );

/** The app's side bar; where the app names no place, it may have been that one. */
const places: unknown[] = [23001, '023001', undefined];

/** How the player has come back to the game the last time. */
export let lastReturn: Launch | null = null;

/** Tells the app's analytics who comes from its side bar. */
export function reportLaunches() {
  if (!isInDouyin()) return;
  host.onShow(launch => {
    const told = publicPart(launch);
    lastReturn = told;
    if (places.includes(launch.scene)) host.reportAnalytics?.('onShow', told);
  });
}
