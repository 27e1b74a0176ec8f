import { STEP } from '../frame.ts';
import { minus, type Point } from '../geometry.ts';
import { feedTouch, type TouchNews } from '../touches.ts';

/** Where a finger was, at a time in milliseconds. */
interface Sight {
  point: Point;
  time: number;
}

interface News extends Sight, Pick<TouchNews, 'kind' | 'id'> {
  /** For how many seconds a busy machine has not come to tell of it. */
  ago?: number;
}

/** No machine is busy for so many milliseconds. */
const LATEST = 3000;

/** When it happened, in the page's time. Whose browser has another clock for that did it just now. */
export function timeOf({ timeStamp }: Event) {
  const now = performance.now();
  return timeStamp > now || timeStamp < now - LATEST ? now : timeStamp;
}

/** What the game hasn't heard of yet: moves, and what came after them. */
let news: News[] = [];
/** Where it has last seen each finger that is down. */
const seen = new Map<number, Sight>();

export const isAllTold = () => !news.length;

const latest = (sights: Sight[]) => Math.max(...sights.map(({ time }) => time));

function tell(items: News[]) {
  for (const { kind, id, point, time, ago } of items) {
    feedTouch(kind, id, point, ago);
    if (kind === 'down' || kind === 'move') seen.set(id, { point, time });
    else seen.delete(id);
  }
}

/**
 * Whoever lands means what the last picture has shown, so the very next step hears of it. `now`: the moment from which the
 * game goes on.
 */
export function noteFinger(sight: Omit<News, 'ago'>, now = sight.time) {
  const item = { ...sight, ago: (now - sight.time) / 1000 };
  if (item.kind === 'move' || news.length) news.push(item);
  else tell([item]);
}

/** Tells what has happened between these times, and where the fingers then were on their way to their next place. */
function tellOfPart(begin: number, end: number) {
  tell(news.filter(({ time }) => time <= end));
  news = news.filter(({ time }) => time > end);
  for (const [id, last] of seen) {
    const next = news.find(item => item.id === id);
    if (next?.kind !== 'move') continue;
    const left = Math.max(begin, last.time);
    const part = (end - left) / (next.time - left);
    const way = minus(next.point, last.point);
    const point = { x: last.point.x + part * way.x, y: last.point.y + part * way.y };
    tell([{ kind: 'move', id, point, time: end }]);
  }
}

/**
 * Shares out what fingers have done among the steps that the game takes for a picture, so many milliseconds after the last
 * one. Each step hears of its own sixtieth of a second: so a slow phone's game sees the fingers go as a quick one's does. The
 * last one hears of all that is left, since things are painted where the fingers are by now.
 */
export function* sharedOut(steps: number, passed: number) {
  if (!steps) return;
  const newest = latest(news);
  let begin = Math.max(latest([...seen.values()]), newest - passed);
  const share = Math.max(STEP * 1000, (newest - begin) / steps);
  for (let others = steps - 1; others; others--) {
    tellOfPart(begin, (begin += share));
    yield;
  }
  tell(news);
  news = [];
  yield;
}
