import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { memoryStore } from '../../engine/store.ts';

const open = (place: unknown) => {
  vi.resetModules();
  vi.stubGlobal('localStorage', place);
  return import('./storage.ts');
};

function throwing() {
  throw new Error('QuotaExceededError');
}

beforeEach(() => {
  for (const how of ['warn', 'error'] as const) vi.spyOn(console, how).mockImplementation(() => {});
});
afterEach(() => {
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

test('files outlive a cleared store, and don’t count as its texts', async () => {
  const { browserFiles: files, browserStore: store } = await open(memoryStore());
  const path = `${files.userFolder}/Storage/backup.json`;
  files.write(path, '{}');
  store.setItem('lastLevel2', '7');
  expect([store.length, store.key(0), store.key(1)]).toEqual([1, 'lastLevel2', null]);
  store.clear();
  expect(store.length).toBe(0);
  expect(files.read(path)).toBe('{}');
  expect(files.exists(`${path}2`)).toBe(false);
});

test.each([
  ['full', { ...memoryStore(), setItem: () => throwing() }],
  ['forbidden', undefined],
])('a %s storage costs the next launch something, but not this one', async (_, place) => {
  const { browserStore: store } = await open(place);
  store.setItem('lastLevel2', '7');
  expect(store.getItem('lastLevel2')).toBe('7');
  store.clear();
  expect(store.getItem('lastLevel2')).toBeNull();
});
