import { form, query, refuse, signedIn } from '../checks';
import type { Routes } from '../World';

const packages = ['PREMIUM', 'STANDARD'];

export const routes: Routes = (app, world) => {
  app.get('/v3/agent/:id', signedIn(world), (c) => {
    query(c, 'region', 'locale');
    const index = world.agents.findIndex(({ user }) => user.agentId === Number(c.req.param('id')));
    const agent = world.agents[index];
    if (!agent) throw refuse(404, 'No such agent.');
    const { id, agentId } = agent.user;
    return c.json({
      id: agentId,
      description: 'I help families find a home that still fits in ten years.',
      jobTitle: 'Senior Associate Director',
      website: 'https://harbour-hill.example',
      agency: { id: 31, name: 'Harbour & Hill Realty', ceaLicenseNo: 'L3009999Z' },
      photo: [],
      overlapAgent: [],
      isListingV3FlowOpted: true,
      webUser: {
        id,
        accountRule: {
          code: packages[index] ?? 'LITE',
          accountType: 'NORMAL',
          accountSubtype: 'AGENT',
          description: 'Agent package',
        },
        person: {
          contactInformation: {
            street1: '5 Harbour Road',
            street2: '#05-01',
            city: 'Central',
            postcode: '098632',
            region: { code: 'C', description: 'Central' },
            fax: { subscriberNumber: '' },
            mobile: { countryCode: '65', subscriberNumber: agent.mobile.slice(-8) },
            lineId: '',
          },
        },
        subscriptionEnd: { date: '2030-12-31 23:59:59' },
      },
    });
  });

  app.post('/v1/users/resetpassword', async (c) => {
    const { email } = await form(c, 'email', 'region', 'locale');
    return c.json({ success: world.agents.some(({ user }) => user.email === email) });
  });
};
