/*
 * Signs agents in, by password alone or with a one-time code as second factor. A login either
 * gives a session at once or answers with a token for each channel, which the verify route turns
 * into a session. Sessions are renewed by redeeming a refresh token. The /otp routes check a code
 * without issuing a session.
 */
import type { Agent } from '../agents';
import { oneTimeCode, password } from '../agents';
import { clientCredentials, form, json, refuse } from '../checks';
import type { Routes } from '../World';

const channels = ['sms', 'email', 'whatsapp'];

export const routes: Routes = (app, world) => {
  const named = (name?: string) => world.agents.find(({ user }) => user.username === name);
  const session = (agent: Agent) => ({ ...world.tokens.issue(agent), user: agent.user });

  app.use('/v1/jwt/*', clientCredentials(world));

  app.post('/v1/jwt/login', async (c) => {
    const given = await form(c, 'username', 'password', 'grant_type');
    const agent = named(given.username);
    // An unknown name and a wrong password get the same answer, so it does not tell which of them
    // was wrong.
    if (!agent || given.password !== password) {
      throw refuse(401, 'The user name or the password is wrong.', 'invalid_user_credential');
    }
    if (!agent.hasSecondFactor) return c.json(session(agent));
    // The token carries the channel and the user name, as in sms:anna, and the verify route reads
    // the name back from behind the colon. Both places must keep this form.
    const challenges = channels.map((channel) => [
      channel,
      {
        token: `${channel}:${given.username}`,
        recipient: channel === 'email' ? agent.user.email : agent.mobile,
      },
    ]);
    // The demand for a second factor goes out with status 200, so a client has to look for errors
    // in the body.
    return c.json({ errors: [{ name: 'MFA_REQUIRED', ...Object.fromEntries(challenges) }] });
  });

  app.post('/v1/jwt/refresh-token', async (c) => {
    const agent = world.tokens.redeem((await form(c, 'grant_type', 'refresh_token')).refresh_token);
    if (!agent) throw refuse(401, 'The refresh token is not valid.', 'INVALID_GRANT');
    return c.json(session(agent));
  });

  app.post('/v1/mfa/verify', clientCredentials(world), async (c) => {
    const { token, otp } = await form(c, 'token', 'otp', 'grant_type');
    const agent = named(token.split(':')[1]);
    if (!agent || otp !== oneTimeCode) throw refuse(401, 'The code is wrong.', 'INVALID_GRANT');
    return c.json(session(agent));
  });

  app.post('/v1/mfa/resend', async (c) => {
    await form(c, 'token');
    return c.json({ success: true });
  });

  app.post('/otp/generate', async (c) => {
    const { recipient } = await json<{ recipient: string; id: string }>(c, 'recipient', 'id');
    return c.json({ status: 'SUCCESS', otp_id: `otp:${recipient}` });
  });

  app.post('/otp/verify', async (c) => {
    const { otp } = await json<{ otp: string; otp_id: string }>(c, 'otp', 'otp_id');
    // Unlike the verify route above, a wrong code here is no 401 but a status of ERROR in a normal
    // answer.
    return c.json({ status: otp === oneTimeCode ? 'SUCCESS' : 'ERROR' });
  });
};
