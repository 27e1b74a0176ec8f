import { once } from 'node:events';
import { cp, mkdtemp, rm } from 'node:fs/promises';
import { createServer, get, type IncomingMessage } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { text } from 'node:stream/consumers';
import type { TestProject } from 'vitest/node';
import { buildInto } from '../tools/built.ts';

declare module 'vitest' {
  interface ProvidedContext {
    /** Who asks there is told in which folder the built game lies. */
    builder: string;
  }
}

/** The game is built once for all tests, when the first one asks for it. */
export async function setup(project: TestProject) {
  const folder = await mkdtemp(join(tmpdir(), 'tolvarin-'));
  let building: Promise<void> | undefined;
  const builder = createServer((_, answer) => {
    building ??= buildInto(folder);
    building.then(
      () => answer.end(folder),
      fault => answer.writeHead(500).end(String(fault)),
    );
  }).listen(0, '127.0.0.1');
  await once(builder, 'listening');
  project.provide('builder', `http://127.0.0.1:${(builder.address() as AddressInfo).port}`);
  // Whoever watches his tests has changed something.
  project.onTestsRerun(() => {
    building = undefined;
  });

  return async () => {
    builder.close();
    await building?.catch(() => {});
    await rm(folder, { recursive: true });
  };
}

/** Puts a copy of it into the folder. */
export async function copyBuilt(builder: string, folder: string) {
  const [answer]: IncomingMessage[] = await once(get(builder), 'response');
  const told = await text(answer);
  if (answer.statusCode !== 200) throw new Error(told);
  await cp(told, folder, { recursive: true });
}
