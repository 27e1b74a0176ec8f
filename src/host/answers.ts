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

export function answer(answers: Answers<any> | undefined, how: 'success' | 'fail', result: Result) {
  answers?.[how]?.(result);
  answers?.complete?.(result);
}

/** For whoever plays the host: answers as one does, on the game's own time. */
export const grant = <T extends object>(operation: string, answers: Answers<T> | undefined, result: T) =>
  arrive(() => answer(answers, 'success', { errMsg: `${operation}:ok`, ...result }));

export const refuse = (operation: string, answers: Answers<any> | undefined, reason: string) =>
  arrive(() => answer(answers, 'fail', { errMsg: `${operation}:fail ${reason}` }));

/** What the promise comes to is the answer. */
export const answerWith = <T extends object>(operation: string, answers: Answers<T> | undefined, promise: Promise<T>) =>
  void promise.then(
    result => grant(operation, answers, result),
    error => refuse(operation, answers, String(error)),
  );
