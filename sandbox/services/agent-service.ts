import type { Context } from 'hono';
import { json, query, requireOwn, signedIn } from '../checks';
import { findPlacement, placementsOf } from '../data/placements';
import type { Env, Routes } from '../World';

interface Notifications {
  agentId: number;
  notifications: { type: string; objectId: string }[];
}

/** The kinds of slots that each kind of place stands for. */
const typesOf: Partial<Record<string, RegExp>> = {
  PROPERTY: /^(CONDO|COMM|OTHER|NEW_LAUNCH\..*)$/,
  HDB_ESTATE: /^HDB$/,
  MRT_STATION: /^TRANSIT$/,
  DISTRICT: /^(CDFA|R|O|I|.*_DISTRICT)$/,
  AREA: /_AREA$/,
};

/** The property groups of some of them, which a search may leave out. */
const groups: Partial<Record<string, string>> = { CONDO: 'N', COMM: 'R', OTHER: 'L' };

export const routes: Routes = (app, world) => {
  app.use(signedIn(world));

  app.get('/v1/:country/property-specialist/prefix-search', (c) => {
    const {
      keyword,
      limit,
      object_type = 'PROPERTY',
      property_type_group_exclude = '',
      include_new_launch,
    } = query(c, 'keyword', 'locale', 'limit', 'from', 'region', 'include_new_launch');
    const result = placementsOf(world)
      .filter(({ type, name, objectId }) => {
        const isNew = type.startsWith('NEW_LAUNCH');
        return (
          !!typesOf[object_type]?.test(type) &&
          isNew === (include_new_launch === 'true') &&
          !property_type_group_exclude.split(',').includes(groups[type] ?? type) &&
          `${objectId} ${name}`.toLowerCase().includes(keyword.toLowerCase())
        );
      })
      .slice(0, Number(limit))
      .map(({ type, objectId, name, detail }) => ({
        objectId,
        displayText: type === 'TRANSIT' ? `${objectId.split('/')[0]} ${name}` : name,
        displayType: detail,
      }));
    return c.json({ result });
  });

  const notify = (isOn: boolean) => async (c: Context<Env>) => {
    const { agentId, notifications } = await json<Notifications>(c, 'agentId', 'notifications');
    requireOwn(c, agentId);
    for (const { type, objectId } of notifications) {
      const { notified } = findPlacement(world, objectId, type.split('_')[0]);
      if (isOn) notified.add(agentId);
      else notified.delete(agentId);
    }
    return c.json({ status: 0 });
  };
  app.post('/v2/:country/property-specialist/createNotifications', notify(true));
  app.post('/v2/:country/property-specialist/cancelNotifications', notify(false));
};
