import { expect, test, vi } from 'vitest';
import { arrive, deliverArrivals } from './arrivals.ts';
import { later } from './later.ts';

test('a fault in one arrival costs none of the others', () => {
  const heard: string[] = [];
  arrive(() => heard.push('first'));
  arrive(() => {
    arrive(() => heard.push('last'));
    throw new Error('a fault');
  });
  arrive(() => heard.push('second'));
  expect(deliverArrivals).toThrow('a fault');
  deliverArrivals();
  expect(heard).toEqual(['first', 'second', 'last']);
});

test('what is called off does not come, even when its time was up', () => {
  vi.useFakeTimers();
  const callback = vi.fn();
  const callOff = later(1, callback);
  vi.advanceTimersByTime(1000);
  callOff();
  deliverArrivals();
  expect(callback).not.toHaveBeenCalled();
});
