import { query, refuse } from '../checks';
import { leadTopic } from '../data/leads';
import { newLeadsOf } from '../data/orlenta/leads';
import { eventStream } from '../eventStream';
import type { Routes } from '../World';

/** A stream cannot have the cookies of a login: its address names the agent and holds the token. */
export const routes: Routes = (app, world) => {
  app.get('/sse/event-bridge', (c) => {
    const { agentId, jwt } = query(c, 'agentId', 'jwt');
    const agent = world.tokens.agentOf(jwt);
    if (String(agent?.user.agentId) !== agentId) throw refuse(401, 'The token has expired.');
    return eventStream(c, world, leadTopic(Number(agentId)), newLeadsOf);
  });
};
