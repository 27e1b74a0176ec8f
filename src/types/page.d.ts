/** What `index.html` does by itself, for what is missing may be the game. */

/** What outlives the page when it begins anew. */
declare const memory: { place?: string };
/** Gives the text under an address, and has the browser keep that from now on. */
declare function askAnew(address: string | URL): Promise<string>;
/** Whether the page can be had, and has not begun anew for so many milliseconds. */
declare function canBeginAnew(peace?: number): Promise<boolean>;
declare function beginAnew(place: string): void;
