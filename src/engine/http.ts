import { arrive } from './arrivals.ts';
import { giveUpAfter } from './giveUp.ts';

export interface Request {
  url: string;
  method?: 'GET' | 'POST';
  headers?: Record<string, string>;
  body?: string;
  /** Seconds until the answer counts as failed. */
  patience?: number;
}

export interface Reply {
  /** 0 when no answer came. */
  status: number;
  text: string;
  header(name: string): string | null;
}

/** Asks once and always answers, on the game's own time: never in the middle of a frame. */
export function request({ url, method = 'GET', headers, body, patience = 20 }: Request, done: (reply: Reply) => void) {
  const failed: Reply = { status: 0, text: '', header: () => null };
  // What the player sees goes first; and what the browser has kept may be old.
  fetch(url, { method, headers, body, cache: 'no-cache', priority: 'low', signal: giveUpAfter(patience) })
    .then(async answer => ({
      status: answer.status,
      text: await answer.text(),
      header: (name: string) => answer.headers.get(name),
    }))
    .catch(() => failed)
    .then(reply => arrive(() => done(reply)));
}
