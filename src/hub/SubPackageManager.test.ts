import { beforeEach, expect, test, vi } from 'vitest';
import { ProductConfig } from '../core/ProductConfig.ts';
import { pass } from '../engine/testing/waiting.ts';
import { useHost } from '../host/host.ts';
import { quietHost } from '../host/quiet.ts';
import { SubPackageManager } from './SubPackageManager.ts';

beforeEach(() => {
  vi.useFakeTimers();
});

/** A host that can't deliver a package the first few times it is asked for it; gives what it was asked for. */
function hostWith(failures: Record<string, number>, libraryVersion = '2.1.0') {
  const asked: string[] = [];
  ProductConfig.SubPackage = Object.fromEntries(Object.keys(failures).map(name => [name, name]));
  const loadPackage: ReturnType<typeof quietHost>['loadPackage'] = (name, answers) => {
    asked.push(name);
    if (failures[name]-- > 0) answers.fail!({ errMsg: 'lost' });
    else answers.success!({ errMsg: '' });
  };
  useHost(quietHost({ loadPackage, systemInfo: () => ({ libraryVersion }) as never }));
  return asked;
}

test.each([
  ['2.0.9', false],
  ['2.1.0', true],
  ['1.9.9', false],
  ['10.0.0', true],
  [undefined, false],
])('a host of version %s fetches packages: %s', (version, can) => {
  useHost(quietHost({ systemInfo: () => ({ libraryVersion: version }) as never }));
  expect(SubPackageManager.isSupportSubPack).toBe(can);
});

test('whoever waits is called when all packages are here, in the order of asking', async () => {
  const asked = hostWith({ first: 2, second: 0 });
  const heard: string[] = [];
  for (const name of ['preload', 'scene']) SubPackageManager.onLoadSubPackOK(() => heard.push(name));
  await pass(0.5);
  expect([asked, heard]).toEqual([['first', 'second'], []]);
  await pass(4);
  expect([asked, heard]).toEqual([
    ['first', 'second', 'first', 'first'],
    ['preload', 'scene'],
  ]);
  SubPackageManager.onLoadSubPackOK(() => heard.push('at once'));
  expect(heard).toContain('at once');
});

test('a package that is not to be had is given up, until somebody asks again', async () => {
  const asked = hostWith({ lost: 5 });
  const heard: unknown[] = [];
  SubPackageManager.onLoadSubPackOK(fault => heard.push(fault?.message));
  await pass(60);
  expect([asked.length, heard]).toEqual([5, ['lost']]);
  SubPackageManager.onLoadSubPackOK(fault => heard.push(fault?.message));
  await pass(1);
  expect(heard).toEqual(['lost', undefined]);
});

test('a host that cannot fetch any keeps nobody waiting', () => {
  hostWith({ unknown: 9 }, '2.0.9');
  const go = vi.fn();
  SubPackageManager.onLoadSubPackOK(go);
  expect(go).toHaveBeenCalledWith();
});
