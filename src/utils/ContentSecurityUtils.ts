import { later } from '../engine/later.ts';
import { race } from '../engine/race.ts';
import { host } from '../host/host.ts';

interface Verdicts {
  /** One for each text, true where nobody could take offence. */
  success: (result: { securities: boolean[] }) => void;
  fail: () => void;
}

/** Seconds without an answer that count as a failure. */
const PATIENCE = 8;

export const ContentSecurityUtils = {
  /** Has the host look over what players wrote. One of the two is called, once. */
  detectTexts(texts: string[], { success, fail }: Verdicts) {
    const first = race();
    later(PATIENCE, first(fail));
    host.checkTexts(texts, { success: first(success), fail: first(fail) });
  },
};
