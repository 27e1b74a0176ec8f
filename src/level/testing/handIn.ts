import { inTurn, tap, taps, type } from '../../engine/testing/play.ts';

/** Counts up to this on a number pad, and hands it in. */
export const count = (number: number) => inTurn(tap('clear'), taps(number, 'add'), tap('ok'));

/** Types this on a keypad, and hands it in. */
export const enter = (text: string) => inTurn(tap('clear'), ...[...text].map(key => tap(`key${key}`)), tap('ok'));

/** Writes this on the line for an answer, and hands it in. */
export const write = (text: string) => inTurn(type('editBox', text), tap('ok'));
