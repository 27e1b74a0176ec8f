import { arrive } from '../engine/arrivals.ts';

/** What every answer of the host carries: the operation's name and ":ok", or ":fail " and a reason. */
export interface Result {
  errMsg: string;
}

/** Who wants to hear how it went: one of the first two is called, then the last. */
export interface Answers<T = unknown> {
  success?: (result: Result & T) => void;
  fail?: (result: Result) => void;
  complete?: (result: Result) => void;
}

/** For whoever plays the host: answers as one does, on the game's own time. */
export function grant<T extends object>(operation: string, answers: Answers<T> | undefined, result: T) {
  arrive(() => {
    const full = { ...result, errMsg: `${operation}:ok` };
    answers?.success?.(full);
    answers?.complete?.(full);
  });
}

export function refuse(operation: string, answers: Answers<any> | undefined, reason: string) {
  arrive(() => {
    const result = { errMsg: `${operation}:fail ${reason}` };
    answers?.fail?.(result);
    answers?.complete?.(result);
  });
}
