import { once } from 'node:events';
import { type AddressInfo, connect } from 'node:net';
import { createServer } from 'vite';
import { expect, onTestFinished, test } from 'vitest';
import { phones } from './phones.ts';

/** Starts the game's server, and gives a knock at its door for phones. */
async function start(host?: string) {
  const server = await createServer({
    configFile: false,
    root: import.meta.dirname,
    logLevel: 'silent',
    plugins: [phones()],
    server: { host, port: 0, watch: null },
  });
  onTestFinished(() => server.close());
  await server.listen();
  const { port } = server.httpServer!.address() as AddressInfo;
  return async () => {
    const phone = connect(port + 100, '127.0.0.1');
    onTestFinished(() => void phone.destroy());
    await once(phone, 'connect');
  };
}

test('the door for phones opens only to who starts it with a host', async () => {
  const unasked = await start();
  const asked = await start('127.0.0.1');
  await expect.poll(asked).toBeUndefined();
  // It began earlier, and would be open by now as well.
  await expect(unasked).rejects.toThrow('ECONNREFUSED');
});
