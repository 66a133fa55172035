import type { Context } from 'hono';
import { createMiddleware } from 'hono/factory';
import { HTTPException } from 'hono/http-exception';
import type { Env, World } from './World';

/** Ends a request with the error body that the operator's services send. */
export const refuse = (
  status: 400 | 401 | 403 | 404 | 409 | 422 | 429,
  message: string,
  name = '',
) => new HTTPException(status, { res: Response.json({ error: { name, message } }, { status }) });

/** Lets only requests with a valid access token pass; `c.var.agent` is then whose it is. */
export const signedIn = (world: World) =>
  createMiddleware<Env>(async (c, next) => {
    const token = c.req.header('Authorization')?.replace(/^Bearer /, '');
    const agent = token && world.tokens.agentOf(token);
    if (!agent) throw refuse(401, 'The access token is missing or has expired.');
    c.set('agent', agent);
    await next();
  });

/** Refuses what belongs to another agent than the one whose token came with the request. */
export function requireOwn(c: Context<Env>, agentId: string | number) {
  if (Number(agentId) !== c.var.agent.user.agentId) {
    throw refuse(403, 'This belongs to another agent.');
  }
}

/** Lets only requests with the client credentials of the build pass. */
export const clientCredentials = ({ settings }: World) =>
  createMiddleware(async (c, next) => {
    const isKnown =
      c.req.header('X-CLIENTID') === settings.CLIENT_ID &&
      c.req.header('X-CLIENTSECRET') === settings.CLIENT_SECRET;
    if (!isKnown)
      throw refuse(401, `These are not the client credentials of "${settings.BUILD_PROFILE}".`);
    await next();
  });

const markets = ['sg', 'my', 'th'];

/** Refuses a `region` that is no market. Services keep what they know by it. */
export const knownMarkets = createMiddleware(async (c, next) => {
  const region = c.req.query('region')?.toLowerCase();
  if (region !== undefined && !markets.includes(region)) {
    throw refuse(400, `"${region}" is no market.`);
  }
  await next();
});

function requireAll(values: object, names: string[]) {
  const missing = names.filter((name) => (values as Record<string, unknown>)[name] == null);
  if (missing.length > 0) throw refuse(400, `Missing: ${missing.join(', ')}`);
}

/** The JSON body, as the service keeps it. Refused when one of the named members is missing. */
export async function json<T extends object>(c: Context, ...required: (keyof T & string)[]) {
  const body = await c.req.json<T>().catch(() => {
    throw refuse(400, 'The body is not JSON.');
  });
  requireAll(body, required);
  return body;
}

/** The fields of a form, files among them. Refused when one of the named texts is missing. */
export async function form<K extends string>(c: Context, ...required: K[]) {
  const fields = await c.req.parseBody();
  requireAll(fields, required);
  return fields as Record<K, string> & Partial<Record<string, string | File>>;
}

/** Query parameters. Refused when one of the named ones is missing. */
export function query<K extends string>(c: Context, ...required: K[]) {
  const parameters = c.req.query();
  requireAll(parameters, required);
  return parameters as Record<K, string> & Partial<Record<string, string>>;
}
