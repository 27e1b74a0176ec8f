import type { RequestListener } from 'node:http';
import { createServer } from 'node:https';
import type { AddressInfo } from 'node:net';
import { getCertificate } from '@vitejs/plugin-basic-ssl';
import type { Plugin } from 'vite';

/** From the port of the page to the one for phones: not the next, which another copy of the game may take. */
const FURTHER = 100;

/** Where a phone finds the page that others find there. */
function forPhones(address: string) {
  const url = new URL(address);
  url.protocol = 'https';
  url.port = `${Number(url.port) + FURTHER}`;
  return url.href;
}

/**
 * Opens the game that is being developed to phones in the same network, where the page itself is open to it: whoever gets
 * in can read all sources. Phones tell how they lie only to an encrypted page; as nobody has vouched for this one, their
 * browser asks once whether to trust it.
 */
export const phones = (): Plugin => ({
  name: 'phones',
  apply: 'serve',
  // False says that it is on purpose: otherwise Vite gives a hint of its own.
  config: ({ server }) => ({ server: { host: server?.host ?? false } }),
  configureServer(server) {
    const { config, httpServer, middlewares, printUrls } = server;
    const { host } = config.server;
    server.printUrls = () => {
      printUrls();
      const ways = host ? server.resolvedUrls!.network.map(forPhones) : ['come in with "npm start -- --host"'];
      for (const way of ways) config.logger.info(`  ➜  Phones:  ${way}`);
    };
    if (!host) return;
    httpServer?.once('listening', async () => {
      const certificate = await getCertificate(`${config.cacheDir}/phones`);
      const door = createServer({ key: certificate, cert: certificate }, middlewares as RequestListener);
      door.on('upgrade', (...news) => httpServer.emit('upgrade', ...news));
      door.on('error', fault => config.logger.warn(`No phone can play: ${fault.message}`));
      httpServer.once('close', () => door.close());
      const { address, port } = httpServer.address() as AddressInfo;
      door.listen(port + FURTHER, address);
    });
  },
});
