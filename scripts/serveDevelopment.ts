import { connect } from 'node:net';
import { pipeline } from 'node:stream';
import { Hono } from 'hono';
import { proxy } from 'hono/proxy';
import { listen } from '../sandbox/listen';
import type { Settings } from '../settings/Settings';
import { withSettings } from './withSettings';

/** Where Metro listens, also for phones. */
const metro = { host: 'localhost', port: 8081 };

/** Serves what Metro bundles, so that the page changes as the code does. */
export async function serveDevelopment(settings: Settings, port: number) {
  const app = new Hono();
  app.all('*', async (c) => {
    const { pathname, search } = new URL(c.req.url);
    const response = await proxy(`http://${metro.host}:${metro.port}${pathname}${search}`, c.req);
    const isPage = response.headers.get('Content-Type')?.startsWith('text/html');
    return isPage ? c.html(withSettings(await response.text(), settings)) : response;
  });
  const listener = await listen(app.fetch, port);
  listener.server.on('upgrade', ({ method, url, rawHeaders }, socket) => {
    const upstream = connect(metro);
    const headers = rawHeaders.map((text, index) => text + (index % 2 ? '\r\n' : ': ')).join('');
    upstream.write(`${method} ${url} HTTP/1.1\r\n${headers}\r\n`);
    pipeline(socket, upstream, socket, () => {});
  });
  return listener;
}
