import type { RequestListener } from 'node:http';
import { createServer } from 'node:https';
import type { AddressInfo } from 'node:net';
import { networkInterfaces } from 'node:os';
import { getCertificate } from '@vitejs/plugin-basic-ssl';
import type { Plugin } from 'vite';

/** From the port of the page to the one for phones: not the next, which another copy of the game may take. */
const FURTHER = 100;

/** This machine's addresses in its own networks. */
const addresses = () =>
  Object.values(networkInterfaces())
    .flatMap(entries => entries ?? [])
    .filter(({ family, internal }) => family === 'IPv4' && !internal)
    .map(({ address }) => address);

/**
 * Opens the game that is being developed to phones in the same network. They tell how they lie only to an encrypted
 * page; as nobody has vouched for this one, their browser asks once whether to trust it.
 */
export const phones = (): Plugin => ({
  name: 'phones',
  apply: 'serve',
  configureServer({ httpServer, middlewares, config }) {
    if (!httpServer || config.server.hmr === false) return;
    httpServer.once('listening', async () => {
      const certificate = await getCertificate(`${config.cacheDir}/phones`);
      const door = createServer({ key: certificate, cert: certificate }, middlewares as RequestListener);
      door.on('upgrade', (...news) => httpServer.emit('upgrade', ...news));
      door.on('error', fault => config.logger.warn(`No phone can play: ${fault.message}`));
      httpServer.once('close', () => door.close());
      door.listen((httpServer.address() as AddressInfo).port + FURTHER, () => {
        const { port } = door.address() as AddressInfo;
        for (const address of addresses()) config.logger.info(`  ➜  Phones:  https://${address}:${port}/`);
      });
    });
  },
});
