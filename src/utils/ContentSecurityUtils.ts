import { later } from '../engine/later.ts';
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
    let waiting = true;
    const first =
      <Answer extends unknown[]>(tell: (...answer: Answer) => void) =>
      (...answer: Answer) => {
        if (!waiting) return;
        waiting = false;
        giveUp();
        tell(...answer);
      };
    const giveUp = later(PATIENCE, first(fail));
    host.checkTexts(texts, { success: first(success), fail: first(fail) });
  },
};
