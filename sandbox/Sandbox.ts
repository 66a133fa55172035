import { lookup } from 'node:dns/promises';
import { readdirSync } from 'node:fs';
import { join, parse } from 'node:path';
import type { HttpBindings } from '@hono/node-server';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import { Hono } from 'hono';
import { contextStorage } from 'hono/context-storage';
import { cors } from 'hono/cors';
import { HTTPException } from 'hono/http-exception';
import type { Settings } from '../settings/Settings';
import { services } from '../settings/services';
import { knownMarkets } from './checks';
import { control } from './control';
import { type Dialect, dialects } from './dialects';
import { Faults } from './Faults';
import { listen } from './listen';
import { routes as previews } from './previews';
import { type Env, type Routes, World } from './World';

interface Options {
  profile?: Settings['BUILD_PROFILE'];
  /** Any free port, unless said otherwise. */
  port?: number;
  dialect?: Dialect;
  /** How the app reaches it, where that is from another machine. */
  address?: string;
  /** Hears of every call that was refused. */
  onRefusal?: (line: string) => void;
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

const forBrowserBuild = /^\/(flags|messaging|remote-config|updates)\//;

const unknownCall = 'x-unknown-call';

/** Of a sandbox that runs for days only the last requests are kept. */
const memory = 1000;

/** A stand-in for the operator's services in one market, over real HTTP. */
export class Sandbox {
  readonly faults = new Faults();
  readonly fetch: Hono<{ Bindings: HttpBindings }>['fetch'];
  world: World;
  requests: SeenRequest[] = [];
  private services = new Hono<Env>();
  private unanswered = 0;

  private constructor(
    private readonly routes: [service: string, routes: Routes][],
    profile: Settings['BUILD_PROFILE'],
    readonly url: string,
    private readonly close: () => Promise<void>,
    dialect: Dialect,
    private readonly onRefusal?: Options['onRefusal'],
  ) {
    this.world = new World(profile, url, dialect);
    this.reset();
    const app = new Hono<{ Bindings: HttpBindings }>();
    // Ahead of what lets pages read the answers: it knows the passwords that were typed.
    app.route('/control', control(this));
    app.use(
      cors({
        origin: (origin) => origin,
        credentials: true,
        exposeHeaders: ['cf-ray', 'x-set-cookie'],
      }),
    );
    app.all('*', async (c) => {
      this.unanswered += 1;
      const answer = await this.answer(c.req.raw).finally(() => {
        this.unanswered -= 1;
      });
      if (answer) return answer;
      const { socket } = c.env.incoming;
      // A browser sends again by itself what breaks before the headers of an answer.
      if (c.req.header('Origin')) socket.end('HTTP/1.1 200 OK\r\nContent-Length: 1\r\n\r\n');
      else socket.destroy();
      return RESPONSE_ALREADY_SENT;
    });
    this.fetch = app.fetch;
  }

  static async start({
    profile = 'sg',
    port = 0,
    address,
    dialect = 'usual',
    onRefusal,
  }: Options = {}) {
    const { url, close } = await listen((...request) => sandbox.fetch(...request), port);
    const sandbox = new Sandbox(readRoutes(), profile, address ?? url, close, dialect, onRefusal);
    return sandbox;
  }

  async stop() {
    this.faults.clear();
    await this.close();
  }

  /**
   * Resolves once nothing is on its way, for a test that runs in the same process. What it sends looks up the
   * name of this machine first, which takes a while on a busy one; so a turn here is a look-up behind it.
   */
  async idle() {
    for (let quiet = 0; quiet < 20; quiet++) {
      await lookup('localhost');
      if (this.unanswered > 0) quiet = 0;
    }
  }

  /** Begins again: a new world, no faults, no memory of earlier requests. */
  reset() {
    this.faults.clear();
    this.requests = [];
    this.world = new World(this.world.profile, this.url, this.world.dialect);
    this.services = new Hono<Env>();
    this.services.use(contextStorage());
    this.services.use(knownMarkets);
    for (const [service, routes] of this.routes) {
      const app = new Hono<Env>();
      routes(app, this.world);
      this.services.route(`/${service}`, app);
    }
    previews(this.services, this.world);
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

  /** Nothing when the connection is to be dropped. */
  private async answer(request: Request) {
    const body = await request.clone().text();
    const { pathname, search } = new URL(request.url);
    const operation = /^\s*\{.*\b(?:query|mutation) (\w+)/s.exec(body)?.[1];
    const line = [request.method, pathname + search, operation].filter(Boolean).join(' ');
    const headers = Object.fromEntries(request.headers);
    const seen: SeenRequest = { line, headers, body, status: 0, isUnknown: false };
    this.requests.push(seen);
    if (this.requests.length > memory) this.requests.shift();

    // What the browser build asks in place of a phone's libraries is no service, and the schema of a
    // GraphQL service says what is a number and what a text.
    const isFixed = !!operation || forBrowserBuild.test(pathname);

    const fault = this.faults.take(line);
    if (fault?.drop) return undefined;
    if (fault?.isLost && fault.delay) {
      const { services } = this; // a later world never hears of it
      this.faults.postpone(fault).then(() => services.fetch(request));
      return undefined;
    }
    if (fault?.isDoubled) await this.services.fetch(request.clone());
    const response = fault?.status
      ? Response.json(fault.body === undefined ? {} : fault.body, { status: fault.status })
      : await this.inDialect(await this.services.fetch(request), isFixed);
    if (fault?.isLost) return undefined;
    if (fault) await this.faults.postpone(fault);
    seen.status = response.status;
    seen.isUnknown = response.headers.has(unknownCall);
    if (!response.ok && this.onRefusal) {
      this.onRefusal(`${response.status} ${line} ${await response.clone().text()}`);
    }
    return response;
  }

  private async inDialect(response: Response, isFixed: boolean) {
    const isJson = response.headers.get('Content-Type')?.startsWith('application/json');
    if (this.world.dialect === 'usual' || isFixed || !isJson) return response;
    const say = dialects[this.world.dialect];
    const { status, headers } = response;
    return new Response(JSON.stringify(say(await response.json())), { status, headers });
  }
}

/** Each file in `services/` is named like the service that it stands in for. */
function readRoutes() {
  const folder = join(__dirname, 'services');
  const files = readdirSync(folder).filter((file) => file.endsWith('.ts'));
  return files.map((file): [string, Routes] => {
    const { name } = parse(file);
    if (!(name in services)) throw new Error(`settings/services.js has no "${name}".`);
    const { routes }: { routes: Routes } = require(join(folder, file));
    return [name, routes];
  });
}
