import { once } from 'node:events';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { getRequestListener } from '@hono/node-server';

/**
 * Serves on the port, or on any free one for port 0. Other machines reach it only where `SANDBOX_URL` says
 * that phones are to come: by this machine's address in the network.
 */
export async function listen(fetch: Parameters<typeof getRequestListener>[0], port: number) {
  const { hostname } = new URL(process.env.SANDBOX_URL || 'http://localhost');
  const host = hostname === 'localhost' ? hostname : undefined;
  const server = createServer(getRequestListener(fetch)).listen({ port, host });
  // Else a connection may close just when the app sends on it, as on a machine that stands still for a moment.
  server.keepAliveTimeout = 0;
  await once(server, 'listening').catch((error) => {
    throw error.code === 'EADDRINUSE'
      ? new Error(
          `Port ${port} is in use. PORT names another for the app, SANDBOX_URL for the sandbox.`,
        )
      : error;
  });
  return {
    url: `http://localhost:${(server.address() as AddressInfo).port}`,
    server,
    async close() {
      server.close();
      server.closeAllConnections();
      await once(server, 'close');
    },
  };
}
