import { form, json, query, refuse, requireOwn, signedIn } from '../checks';
import { agenciesOf } from '../data/agencies';
import { listingsOf } from '../data/listings';
import type { Routes } from '../World';
import { features } from './features';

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

  app.get('/v1/agent/:id/features', signedIn(world), (c) => {
    requireOwn(c, c.req.param('id'));
    return c.json(features);
  });

  app.post('/v1/users/resetpassword', async (c) => {
    const { email } = await form(c, 'email', 'region', 'locale');
    return c.json({ success: world.agents.some(({ user }) => user.email === email) });
  });

  /** The districts and the addresses where there are listings, as far as they are asked for. */
  app.get('/v1/autocomplete', (c) => {
    const given = query(c, 'region', 'locale', 'limit', 'query');
    const { objectType = 'PROPERTY', page = '1' } = given;
    const limit = Number(given.limit);
    const places = listingsOf(world).flatMap(({ id, address, district }) => [
      {
        objectId: district,
        objectType: 'DISTRICT',
        displayType: 'District',
        displayText: district,
      },
      {
        objectId: String(id),
        objectType: 'PROPERTY',
        displayType: 'Property',
        displayText: address,
        displayDescription: district,
      },
    ]);
    const found = [...new Map(places.map((place) => [place.displayText, place])).values()]
      .filter((place) => objectType.includes(place.objectType))
      .filter(({ displayText }) => displayText.toLowerCase().includes(given.query.toLowerCase()));
    return c.json(found.slice((Number(page) - 1) * limit, Number(page) * limit));
  });

  app.post('/v1/agency', signedIn(world), async (c) => {
    const { name, ceaLicenseNo } = await form(c, 'name', 'ceaLicenseNo');
    const agencies = agenciesOf(world);
    const agency = { id: 31 + agencies.length, name, ceaLicenseNo };
    agencies.push(agency);
    return c.json(agency);
  });

  app.post('/v1/site-feedback', async (c) => {
    await form(c, 'userAgent');
    return c.json({ success: true });
  });

  const appealed = new Set<string>();
  app.post('/v1/media/moderation/status/:id/appeal', signedIn(world), async (c) => {
    await json<{ comment: string }>(c, 'comment');
    const id = c.req.param('id');
    if (appealed.has(id)) {
      return c.json({ status: 1, result: `Appeal for media id ${id} already exists` }, 400);
    }
    appealed.add(id);
    return c.json({ status: 0 });
  });
};
