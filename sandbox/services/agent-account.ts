import { json, query, refuse, requireOwn, signedIn } from '../checks';
import { agentRecordsOf } from '../data/agentRecords';
import type { Routes } from '../World';

export const routes: Routes = (app, world) => {
  app.use(signedIn(world));

  app.patch('/v3/agent/:id', async (c) => {
    query(c, 'locale', 'region');
    const id = c.req.param('id');
    requireOwn(c, id);
    const { isListingV3FlowOpted } = await json<{ isListingV3FlowOpted: boolean }>(
      c,
      'isListingV3FlowOpted',
    );
    const record = agentRecordsOf(world).get(Number(id));
    if (!record) throw refuse(404, 'No such agent.');
    record.isListingV3FlowOpted = isListingV3FlowOpted;
    return c.json({ id: record.id, isListingV3FlowOpted });
  });
};
