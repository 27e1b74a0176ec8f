/*
 * Runs the login service in a plain HTTP server and talks to it over real connections. The tests
 * share this one server, which starts before the first and closes after the last. It must
 * therefore survive whatever a test sends.
 */
import { once } from 'node:events';
import { createServer, type Server } from 'node:http';
import { type AddressInfo, connect } from 'node:net';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { developerService } from './services.ts';

let server: Server;
let address: string;

beforeAll(async () => {
  server = createServer((request, response) =>
    developerService(request, response, () => response.writeHead(404).end()),
  );
  // Port 0 lets the system pick a free one, so the address is known only once the server listens.
  await new Promise<void>(ready => server.listen(0, '127.0.0.1', ready));
  address = `http://127.0.0.1:${(server.address() as AddressInfo).port}/api`;
});
afterAll(() => void server.close());

const login = async (body: string) => (await fetch(`${address}/auth/tt/login`, { method: 'POST', body })).json();

test('logs in whoever brings both codes', async () => {
  expect(await login('{"code":"a","anonymous_code":"b"}')).toMatchObject({
    c: 0,
    d: { gid: expect.any(String), token: expect.any(String), tt_access_token: expect.any(String) },
  });
  // One code is missing, null is valid JSON without any codes, and the last can't be parsed: each
  // must give an error code and no data.
  for (const body of ['{"code":"a"}', 'null', 'no JSON']) {
    const refusal = await login(body);
    expect([refusal.c > 0, refusal.d]).toEqual([true, undefined]);
  }
});

test('outlives a player who leaves in the middle of a login', async () => {
  // Listening starts before the player writes, or the request could pass unheard.
  const asked = once(server, 'request');
  const { hostname, port } = new URL(address);
  const player = connect(Number(port), hostname);
  // It promises 99 bytes and sends 8, so the service is still waiting for the body when the player
  // leaves.
  player.write('POST /api/auth/tt/login HTTP/1.1\r\nHost: game\r\nContent-Length: 99\r\n\r\n{"code":');
  const [, answer] = await asked;
  player.destroy();
  await once(answer, 'close');
  expect(await login('{"code":"a","anonymous_code":"b"}')).toMatchObject({ c: 0 });
});
