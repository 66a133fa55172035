import { HTTPException } from 'hono/http-exception';
import { password } from '../agents';
import { clientCredentials, json } from '../checks';
import type { Routes } from '../World';

/** A refusal names its reason in `code`. */
const refuse = (status: 401 | 404, code: string) =>
  new HTTPException(status, { res: Response.json({ code }, { status }) });

/** The logins of the second brand. */
export const routes: Routes = (app, world) => {
  const agentOf = (email: string) => {
    const agent = world.agents.find(({ user }) => user.email === email);
    if (!agent) throw refuse(404, 'ERR_USER_NOT_FOUND');
    return agent;
  };

  app.use(clientCredentials(world));

  app.post('/emailLogin', async (c) => {
    const given = await json<{ email: string; password: string }>(c, 'email', 'password');
    const agent = agentOf(given.email);
    if (given.password !== password) throw refuse(401, 'ERR_INVALID_CREDENTIAL');
    const { accessToken, refreshToken } = world.tokens.issue(agent);
    return c.json({ accessToken, refreshToken, idToken: accessToken });
  });

  app.post('/resetPassword', async (c) => {
    agentOf((await json<{ email: string }>(c, 'email')).email);
    return c.json({});
  });
};
