import { EventEmitter } from 'node:events';
import type { Hono } from 'hono';
import { readSettings } from '../settings/readSettings';
import type { Settings } from '../settings/Settings';
import { type Agent, agentsOf } from './agents';
import type { Dialect } from './dialects';
import { Tokens } from './Tokens';

/** What the services of one market know. A reset puts a new world in its place. */
export class World {
  readonly settings: Settings;
  readonly agents: Agent[];
  readonly tokens: Tokens;
  /** What `eventStream` sends to the app: `events.emit(topic, { event, data })`. */
  readonly events = new EventEmitter();

  constructor(
    readonly profile: Settings['BUILD_PROFILE'],
    url: string,
    readonly dialect: Dialect = 'usual',
  ) {
    this.settings = readSettings({ BUILD_PROFILE: profile, SANDBOX_URL: url });
    this.agents = agentsOf(profile);
    this.tokens = new Tokens(this.agents);
  }
}

/** Behind the check `signedIn`, `c.var.agent` is whose token came with the request. */
export interface Env {
  Variables: { agent: Agent };
}

/** What a file in `services/` exports as `routes`. It runs once for each world. */
export type Routes = (app: Hono<Env>, world: World) => void;

/**
 * State that several services share: `const leadsOf = shared((world) => [...])`, then
 * `leadsOf(world)` in each of them.
 */
export function shared<T>(make: (world: World) => T) {
  const made = new WeakMap<World, { state: T }>();
  return (world: World) => {
    const entry = made.get(world) ?? { state: make(world) };
    made.set(world, entry);
    return entry.state;
  };
}
