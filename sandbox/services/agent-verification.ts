import type { Context } from 'hono';
import { json, query, refuse, requireOwn, signedIn } from '../checks';
import type { Env, Routes } from '../World';

/** The licences that the register holds besides those of the agents who log in. */
const register: Partial<Record<string, { expired?: boolean; verificationStatus?: string }>> = {
  'REN 20417': { expired: true },
  'REN 31882': { verificationStatus: 'rejected' },
  PEA1234: {},
  E2051: {},
};

export const routes: Routes = (app, world) => {
  app.use(signedIn(world));

  /** The licence of each agent is made of the agent's id: REN 41001, REN 41002 ... */
  const own = (c: Context<Env>) => `4${c.var.agent.user.agentId}`;
  const records = new Map<number, object>();
  const recordOf = (c: Context<Env>) => ({
    agentVerificationStatus: 'pending',
    availableSlots: 240,
    licenseNumber: `REN${own(c)}`,
    licenseVerified: false,
    recordsSynced: true,
    fullName: c.var.agent.user.fullName,
    ...records.get(c.var.agent.user.agentId),
  });
  const change = (c: Context<Env>, changes: object) => {
    records.set(c.var.agent.user.agentId, { ...recordOf(c), ...changes });
    return c.json({ data: recordOf(c) });
  };

  app.get('/agent/kyc', (c) => {
    requireOwn(c, query(c, 'deskoraId', 'agentCountry').deskoraId);
    return c.json({ data: recordOf(c) });
  });

  app.patch('/agent/kyc', async (c) => {
    const { deskoraId, licenseNumber, mobileNumber } = await json<Record<string, string>>(
      c,
      'deskoraId',
      'agentCountry',
      'renNumber',
      'licenseNumber',
      'mobileNumber',
    );
    requireOwn(c, deskoraId ?? '');
    return change(c, {
      agentVerificationStatus: 'active',
      licenseVerified: true,
      licenseNumber,
      mobileNumber,
    });
  });

  /** The agent has shown an identity document on the web site as soon as the check begins. */
  app.post('/agent/kyc/initiate', async (c) => {
    const { deskoraId } = await json<Record<string, string>>(c, 'deskoraId', 'agentCountry');
    requireOwn(c, deskoraId ?? '');
    return change(c, { agentVerificationStatus: 'verification_in_progress' });
  });

  app.post('/lpeph/agent/appeal', async (c) => {
    const { agentId } = await json<Record<string, string>>(
      c,
      'agentId',
      'fullName',
      'licenseType',
      'licenseNumber',
      'email',
    );
    requireOwn(c, agentId ?? '');
    return change(c, { agentVerificationStatus: 'verification_on_hold' });
  });

  app.post('/lpeph/agent/:license', async (c) => {
    const { agentId } = await json<Record<string, string>>(c, 'agentId', 'agentName');
    requireOwn(c, agentId ?? '');
    const license = c.req.param('license');
    const found = license === `REN ${own(c)}` ? {} : register[license];
    if (!found) throw refuse(404, `The register has no licence ${license}.`);
    const phone = c.var.agent.mobile.replace(/^\+\d\d/, '').replaceAll(' ', '');
    return c.json({
      data: {
        verificationStatus: 'verified',
        expired: false,
        salesperson_phone: `${phone}, 0312345678`,
        ...found,
      },
    });
  });
};
