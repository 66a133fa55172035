import type { Context } from 'hono';
import { json, query, refuse, requireOwn, signedIn } from '../checks';
import {
  type Campaign,
  campaignsOf,
  cpmOf,
  daysOf,
  endOf,
  type Priority,
  priorities,
} from '../data/campaigns';
import { creditsOf } from '../data/credits';
import { findListing, findOwnListing } from '../data/managedListings';
import type { Env, Routes } from '../World';

interface Order {
  origin: string;
  budget: number;
  priority: Priority;
  duration: number;
}

const day = 24 * 60 * 60_000;
const dateOf = (time: number) => new Date(time).toISOString();
const byPriority = <Value>(read: (priority: Priority) => Value) =>
  Object.fromEntries(Object.keys(priorities).map((key) => [key, read(key as Priority)]));

export const routes: Routes = (service, world) => {
  service.use(signedIn(world));
  const app = service.basePath('/v1/promote/:agentId');
  const campaigns = campaignsOf(world);
  const credits = creditsOf(world);

  const running = (id: number) =>
    campaigns.find(({ listingId, statusCode }) => listingId === id && statusCode === 'active');

  const ownListing = (c: Context<Env>) =>
    findOwnListing(c, world, query(c, 'region', 'listingId').listingId);

  async function readOrder(c: Context<Env>) {
    const order = await json<Order>(c, 'origin', 'budget', 'priority', 'duration');
    const { budget, priority, duration } = order;
    const range = priorities[priority];
    if (!range) throw refuse(422, `No priority ${priority}.`);
    if (budget < range.min || budget > range.max) throw refuse(422, 'The budget is out of range.');
    if (!Number.isInteger(duration) || duration < 3 || duration > 30) {
      throw refuse(422, 'A campaign runs for 3 to 30 days.');
    }
    if (budget > Math.max(credits.crest, credits.ad)) throw refuse(422, 'Too few credits.');
    return { budget, priority, duration };
  }

  /** What is being promoted, by whichever agent. */
  const promoted = () =>
    campaigns
      .filter(({ statusCode }) => statusCode === 'active')
      .map(({ listingId }) => findListing(world, listingId));

  // Ahead of the paths in which an agent stands in the same place.
  service.get('/v1/promote/activeCampaignCountByDistrict', (c) => {
    const { districtCode } = query(c, 'districtCode', 'region');
    const listings = promoted().filter(({ district }) => district === districtCode);
    const agents = new Set(listings.map(({ agentId }) => agentId));
    return c.json({ listings: listings.length, agents: agents.size });
  });

  app.use(async (c, next) => {
    requireOwn(c, c.req.param('agentId') ?? '');
    await next();
  });

  /** What a campaign can be, and how it runs unless the agent chooses otherwise. */
  app.get('/campaignConfig', (c) => {
    ownListing(c);
    return c.json({
      priorities: byPriority((key) => ({
        price: priorities[key].price,
        promo: priorities[key].promo,
      })),
      budgets: byPriority((key) => ({ min: priorities[key].min, max: priorities[key].max })),
      defaults: { cpm: 5, priority: 'medium', duration: 30 },
    });
  });

  app.get('/totalSimilarListings', (c) => {
    const { id, type, propertyType } = ownListing(c);
    const similar = promoted().filter(
      (one) => one.id !== id && one.type === type && one.propertyType === propertyType,
    );
    return c.json({ count: similar.length });
  });

  const start = (listingId: number, order: Omit<Order, 'origin'>) => {
    const id = 80_001 + campaigns.length;
    campaigns.unshift({ id, listingId, statusCode: 'active', startsAt: Date.now(), ...order });
    return { campaignId: id };
  };
  const stop = (campaign: Campaign) =>
    Object.assign(campaign, { statusCode: 'stopped', stopsAt: Date.now() });

  app.post('/campaign', async (c) => {
    const { id, status } = ownListing(c);
    const order = await readOrder(c);
    if (status !== 'ACT') throw refuse(409, 'Only a live listing can be promoted.');
    if (running(id)) throw refuse(409, 'The listing is being promoted already.');
    return c.json(start(id, order));
  });

  function runningCampaign(c: Context<Env>) {
    const campaign = running(ownListing(c).id);
    if (!campaign) throw refuse(409, 'The listing is not being promoted.');
    return campaign;
  }

  app.post('/editCampaign', async (c) => {
    const campaign = runningCampaign(c);
    const order = await readOrder(c);
    stop(campaign);
    return c.json(start(campaign.listingId, order));
  });

  app.post('/stopCampaign', async (c) => {
    await json(c, 'origin');
    const campaign = runningCampaign(c);
    stop(campaign);
    return c.json({ campaignId: campaign.id });
  });

  /** One record for each listing, with the listing as the name of its only member. */
  app.get('/listingStatuses', (c) => {
    query(c, 'region');
    const own = campaigns.filter(
      ({ listingId, statusCode }) =>
        statusCode === 'active' &&
        findListing(world, listingId).agentId === c.var.agent.user.agentId,
    );
    return c.json(
      own.map((campaign) => ({
        [campaign.listingId]: {
          buttonStatus: 'active',
          daysLeft: Math.ceil((endOf(campaign) - Date.now()) / day),
          campaign: {
            id: campaign.id,
            duration: campaign.duration,
            statusCode: campaign.statusCode,
            startDate: dateOf(campaign.startsAt),
            endDate: dateOf(endOf(campaign)),
            stopDate: null,
            terminatedReason: null,
          },
        },
      })),
    );
  });

  app.get('/campaignReports', (c) => {
    const { id } = ownListing(c);
    const own = campaigns.filter(({ listingId }) => listingId === id);
    return c.json(
      own.map((campaign) => {
        const { statusCode, terminatedReason, startsAt, stopsAt, priority, budget } = campaign;
        const cpm = cpmOf(priority);
        return {
          campaignId: campaign.id,
          listingId: id,
          statusCode,
          startDate: dateOf(startsAt),
          endDate: dateOf(endOf(campaign)),
          stopDate: stopsAt ? dateOf(stopsAt) : null,
          terminatedReason: terminatedReason ?? null,
          priorityLabel: priority,
          budgetValue: budget,
          duration: campaign.duration,
          cpm,
          impressionsCap: Math.round((budget / cpm) * 1000),
          days: daysOf(campaign),
        };
      }),
    );
  });
};
