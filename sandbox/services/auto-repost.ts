import { json, signedIn } from '../checks';
import { findListing, managementOf, type RepostPlan } from '../data/managedListings';
import type { Routes } from '../World';

interface Plan extends Pick<RepostPlan, 'startDate' | 'endDate'> {
  /** Of the plan that is changed. */
  id?: number;
  listingIds: number[];
  recurring?: number;
  schedules?: unknown[];
}

export const routes: Routes = (app, world) => {
  let latestId = 60_000;

  app.use(signedIn(world));

  const managementFor = ({ listingIds: [id = 0] }: Pick<Plan, 'listingIds'>) =>
    managementOf(world)(findListing(world, id));

  app.post('/v1/:country/autoRepost/:change{create|edit}', async (c) => {
    const plan = await json<Plan>(c, 'listingIds', 'startDate', 'endDate');
    const management = managementFor(plan);
    // A listing has one plan. Another one is not made, and none that is gone is changed.
    if (management.autoRepostSchedule?.id !== plan.id) return c.json({ status: 1 });
    const { startDate, endDate, recurring = null, schedules = [] } = plan;
    latestId += 1;
    management.autoRepostSchedule = {
      id: management.autoRepostSchedule?.id ?? latestId,
      statusCode: Date.parse(startDate) > Date.now() ? 'SCHEDULED' : 'ACTIVE',
      creditsUsed: 0,
      startDate,
      endDate,
      recurring,
      schedules,
    };
    return c.json({ status: 0 });
  });

  app.post('/v1/:country/autoRepost/stop', async (c) => {
    const management = managementFor(await json<Plan>(c, 'listingIds'));
    const isRunning = management.autoRepostSchedule !== null;
    management.autoRepostSchedule = null;
    return c.json({ status: isRunning ? 0 : 1 });
  });
};
