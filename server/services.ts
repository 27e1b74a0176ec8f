import { randomUUID } from 'node:crypto';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { json } from 'node:stream/consumers';
import type { Plugin } from 'vite';

interface Answer {
  /** 0 when all went well. */
  c: number;
  m: string;
  d?: Record<string, unknown>;
}

/** There is no app to ask who a code belongs to, so every login is a new guest's. */
async function login(request: IncomingMessage): Promise<Answer> {
  let body: any;
  try {
    body = await json(request);
  } catch {
    return { c: 400, m: 'the request is no JSON' };
  }
  if (!body?.code || !body.anonymous_code) return { c: 401, m: 'a login code is missing' };
  return {
    c: 0,
    m: 'ok',
    d: { gid: randomUUID(), token: randomUUID(), tt_access_token: randomUUID(), tt_expires_in: 7200 },
  };
}

/** The developer service as a middleware. What it always answers alike is a file in `public`. */
export async function developerService(request: IncomingMessage, response: ServerResponse, next: () => void) {
  if (`${request.method} ${request.url?.split('?')[0]}` !== 'POST /api/auth/tt/login') return next();
  const answer = JSON.stringify(await login(request));
  response
    .writeHead(200, { 'Content-Type': 'application/json; charset=utf-8', 'Cache-Control': 'no-store' })
    .end(answer);
}

/** Serves what the game fetches besides its pictures. A build takes the files of `public` along, not the service. */
export const localServices = (): Plugin => ({
  name: 'local services',
  config: () => ({ publicDir: 'server/public' }),
  configureServer: ({ middlewares }) => void middlewares.use(developerService),
});
