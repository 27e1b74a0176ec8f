import { beforeEach, expect, test, vi } from 'vitest';
import { memoryStore } from '../../engine/store.ts';
import { showToast } from './toast.ts';

vi.mock('./toast.ts', () => ({ showToast: vi.fn() }));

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
])('a %s storage costs the next launch something, but not this one, and the player is told once', async (_, place) => {
  vi.mocked(showToast).mockClear();
  const { browserStore: store } = await open(place);
  expect(showToast).not.toHaveBeenCalled();
  store.setItem('propTipsCards2', '1');
  store.setItem('lastLevel2', '7');
  expect(showToast).toHaveBeenCalledOnce();
  expect(store.getItem('lastLevel2')).toBe('7');
  store.clear();
  expect(store.getItem('lastLevel2')).toBeNull();
});

/** Has room for so many letters. */
function smallStore(room: number) {
  const store = memoryStore();
  const setItem = (name: string, text: string) => {
    const others = Array.from({ length: store.length }, (_, index) => store.key(index)!).filter(key => key !== name);
    const letters = [name, text, ...others.flatMap(key => [key, store.getItem(key)])].join('').length;
    return letters > room ? throwing() : store.setItem(name, text);
  };
  return Object.create(store, { setItem: { value: setItem } }) as typeof store;
}

test('a backup that finds no room loses nothing, and says nothing', async () => {
  vi.mocked(showToast).mockClear();
  const { browserFiles: files, browserStore: store } = await open(smallStore(30));
  store.setItem('lastLevel2', '7');
  files.write(`${files.userFolder}/Storage/backup.json`, '{}');
  expect(showToast).not.toHaveBeenCalled();
  store.setItem('wonLevels2', '[1,2,3,4,5,6]');
  expect(showToast).toHaveBeenCalledOnce();
});

test('what was downloaded makes room for what was earned, and is still there until the page is closed', async () => {
  const place = smallStore(100);
  const { browserFiles: files, browserStore: store } = await open(place);
  const picture = `data:${'x'.repeat(50)}`;
  files.save(picture, `${files.userFolder}/picture`);
  store.setItem('lastLevel2', '7'.repeat(20));
  store.setItem('propTipsCards2', '12');
  expect([store.getItem('propTipsCards2'), files.read(`${files.userFolder}/picture`)]).toEqual(['12', picture]);
  store.clear();
  expect([store.getItem('propTipsCards2'), files.read(`${files.userFolder}/picture`)]).toEqual([null, picture]);
  store.setItem('propTipsCards2', '12');
  const next = await open(place);
  expect(next.browserStore.getItem('propTipsCards2')).toBe('12');
  expect(next.browserFiles.exists(`${files.userFolder}/picture`)).toBe(false);
});

test('what has found no room once is lost no more when there is some again', async () => {
  const place = smallStore(30);
  place.setItem('somebody else', 'x'.repeat(15));
  const { browserStore: store, keepAll } = await open(place);
  store.setItem('lastLevel2', '25');
  expect(keepAll()).toBe(false);
  place.removeItem('somebody else');
  expect([keepAll(), place.getItem('lastLevel2')]).toEqual([true, '25']);
});

test('whoever finds no room goes on seeing what others write', async () => {
  const place = smallStore(12);
  const { browserStore: store } = await open(place);
  store.setItem('lastLevel2', '9');
  store.setItem('lastLevel2', '100');
  expect(store.getItem('lastLevel2')).toBe('100');
  place.setItem('lastLevel2', '20');
  expect(store.getItem('lastLevel2')).toBe('20');
});
