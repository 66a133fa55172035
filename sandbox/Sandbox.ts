import { readdir } from 'node:fs/promises';
import { join, parse } from 'node:path';
import { pathToFileURL } from 'node:url';
import { type HttpBindings, type ServerType, serve } from '@hono/node-server';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { HTTPException } from 'hono/http-exception';
import type { Settings } from '../settings/Settings';
import { services } from '../settings/services';
import { control } from './control';
import { Faults } from './Faults';
import { type Env, type Routes, World } from './World';

interface Options {
  profile?: Settings['BUILD_PROFILE'];
  /** Any free port, unless said otherwise. */
  port?: number;
}

interface SeenRequest {
  /** Method and address, for GraphQL the operation too: "POST /orlenta/graphql leadList". */
  line: string;
  headers: Record<string, string>;
  body: string;
  /** 0 until it is answered, and for good when the connection was dropped. */
  status: number;
  /** No service knows this call. */
  isUnknown: boolean;
}

const unknownCall = 'x-unknown-call';

/** A stand-in for the operator's services in one market, over real HTTP. */
export class Sandbox {
  readonly faults = new Faults();
  url = '';
  world: World;
  requests: SeenRequest[] = [];
  private services = new Hono<Env>();
  private server?: ServerType;

  private constructor(
    private readonly routes: [service: string, routes: Routes][],
    profile: Settings['BUILD_PROFILE'],
  ) {
    this.world = new World(profile);
    this.reset();
  }

  static async start({ profile = 'sg', port = 0 }: Options = {}) {
    const sandbox = new Sandbox(await readRoutes(), profile);
    await sandbox.listen(port);
    return sandbox;
  }

  async stop() {
    this.faults.clear();
    if (this.server && 'closeAllConnections' in this.server) this.server.closeAllConnections();
    await new Promise((closed) => this.server?.close(closed));
  }

  /** Begins again: a new world, no faults, no memory of earlier requests. */
  reset() {
    this.faults.clear();
    this.requests = [];
    this.world = new World(this.world.profile);
    this.services = new Hono<Env>();
    for (const [service, routes] of this.routes) {
      const app = new Hono<Env>();
      routes(app, this.world);
      this.services.route(`/${service}`, app);
    }
    this.services.notFound((c) =>
      c.json({ error: { message: 'The sandbox does not know this call.' } }, 404, {
        [unknownCall]: 'true',
      }),
    );
    this.services.onError((error, c) => {
      if (error instanceof HTTPException) return error.getResponse();
      console.error(c.req.method, c.req.path, error);
      return c.json({ error: { message: error.message } }, 500);
    });
  }

  private listen(port: number) {
    const app = new Hono<{ Bindings: HttpBindings }>();
    app.use(cors({ origin: (origin) => origin, credentials: true, exposeHeaders: ['cf-ray'] }));
    app.route('/control', control(this));
    app.all('*', async (c) => {
      const answer = await this.answer(c.req.raw);
      if (answer) return answer;
      c.env.incoming.socket.destroy();
      return RESPONSE_ALREADY_SENT;
    });
    return new Promise<void>((listening, failed) => {
      this.server = serve({ fetch: app.fetch, port }, (address) => {
        this.url = `http://localhost:${address.port}`;
        listening();
      });
      this.server.once('error', failed);
    });
  }

  /** Nothing when the connection is to be dropped. */
  private async answer(request: Request) {
    const body = await request.clone().text();
    const { pathname, search } = new URL(request.url);
    const operation = /^\s*\{.*\b(?:query|mutation) (\w+)/s.exec(body)?.[1];
    const line = [request.method, pathname + search, operation].filter(Boolean).join(' ');
    const headers = Object.fromEntries(request.headers);
    const seen: SeenRequest = { line, headers, body, status: 0, isUnknown: false };
    this.requests.push(seen);

    const fault = this.faults.take(line);
    if (fault?.drop) return undefined;
    const response = fault?.status
      ? Response.json(fault.body ?? {}, { status: fault.status })
      : await this.services.fetch(request);
    if (fault) await this.faults.postpone(fault);
    seen.status = response.status;
    seen.isUnknown = response.headers.has(unknownCall);
    return response;
  }
}

/** Each file in `services/` is named like the service that it stands in for. */
async function readRoutes() {
  const folder = join(__dirname, 'services');
  const files = (await readdir(folder)).filter((file) => file.endsWith('.ts'));
  return Promise.all(
    files.map(async (file): Promise<[string, Routes]> => {
      const service = parse(file).name;
      if (!(service in services)) throw new Error(`settings/services.js has no "${service}".`);
      const { routes } = await import(pathToFileURL(join(folder, file)).href);
      return [service, routes];
    }),
  );
}
