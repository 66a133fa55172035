import type { Context } from 'hono';
import { json, query, requireOwn, signedIn } from '../checks';
import { creditsOf } from '../data/credits';
import { findListing, findOwnListing } from '../data/managedListings';
import {
  addBooking,
  findPlacement,
  freeSlotsOf,
  isBookedBy,
  isExtensible,
  type Placement,
  placementsOf,
  slotOf,
} from '../data/placements';
import type { Env, Routes } from '../World';

interface Order {
  agentId: number;
  type: string;
  noOfDays: number;
  expectedCredits: number;
  startDate: string;
  origin: string;
  [place: string]: unknown;
}

/** The property groups of the kinds of placements, by market. */
const menus: Record<string, Record<string, string[]>> = {
  sg: { CONDO: ['N', 'A'], HDB: ['H'], COMM: ['R', 'O', 'I'] },
  my: { CONDO: ['N', 'A'] },
  th: {},
};

/** Under which of these an order names its place. */
const placeNames = ['propertyId', 'axEntityId', 'districtCode', 'areaCode', 'typeCode'];

const refused = { notEnough: 10_002, notFree: 10_009, otherPrice: 4005, notOpen: 10_008 };

export const routes: Routes = (service, world) => {
  const app = service.basePath('/v3');
  app.use(signedIn(world));

  function ownQuery(c: Context<Env>) {
    const given = query(c, 'agentId', 'brand', 'countryCode');
    requireOwn(c, given.agentId);
    return given;
  }

  app.get('/apexaAgentMenus', (c) => {
    const { countryCode } = query(c, 'brand', 'countryCode');
    const result = Object.entries(menus[countryCode] ?? {}).map(([code, groups]) => ({
      apexaAgentType: {
        code,
        groupCodes: Object.fromEntries(groups.map((group) => [group, true])),
      },
    }));
    return c.json({ result });
  });

  app.get('/propertySpecialists/slots', (c) => {
    const { apexaAgentType, objectIds } = ownQuery(c);
    const { agentId } = c.var.agent.user;
    const ids = objectIds?.split(/, ?/);
    const asked = placementsOf(world).filter((one) =>
      apexaAgentType
        ? one.type.split('.')[0] === apexaAgentType && (!ids || ids.includes(one.objectId))
        : isBookedBy(one, agentId),
    );
    const dataOf = (type: string) => ({
      data: asked.filter((one) => one.type === type).map((one) => slotOf(c, world, one, agentId)),
    });
    const types = [...new Set(asked.map(({ type }) => type))];
    const [launches, others] = [true, false].map((isNew) =>
      types.filter((type) => type.startsWith('NEW_LAUNCH.') === isNew),
    );
    const sections = launches?.map((type) => [type.split('.')[1], dataOf(type)]) ?? [];
    return c.json({
      result: {
        ...Object.fromEntries(others?.map((type) => [type, dataOf(type)]) ?? []),
        ...(sections.length > 0 && { NEW_LAUNCH: { data: Object.fromEntries(sections) } }),
      },
    });
  });

  /** Why an order cannot be taken. */
  function refusal(
    action: string,
    placement: Placement,
    { agentId, noOfDays, expectedCredits }: Order,
  ) {
    if (expectedCredits !== (placement.charge * noOfDays) / 30) return refused.otherPrice;
    if (expectedCredits > creditsOf(world).crest) return refused.notEnough;
    if (action === 'extend') {
      return isExtensible(placement, agentId) ? undefined : refused.notFree;
    }
    if (freeSlotsOf(placement) <= 0 || isBookedBy(placement, agentId)) return refused.notFree;
    return action === 'book' && placement.opensOn ? refused.notOpen : undefined;
  }

  app.post('/propertySpecialists', async (c) => {
    const { action = '' } = ownQuery(c);
    const order = await json<Order>(
      c,
      'agentId',
      'type',
      'noOfDays',
      'expectedCredits',
      'startDate',
      'origin',
    );
    requireOwn(c, order.agentId);
    const place = placeNames.map((name) => order[name]).find(Boolean);
    const placement = findPlacement(world, place, order.type.split('_')[0]);
    const code = refusal(action, placement, order);
    if (code) {
      const openingDate = placement.opensOn && [placement.opensOn.slice(0, 10)];
      return c.json({ status: 1, result: { code, values: { openingDate } } });
    }
    const { startDate, noOfDays, expectedCredits: credits } = order;
    creditsOf(world).crest -= credits;
    addBooking(placement, c.var.agent.user.agentId, { startDate, noOfDays, credits });
    return c.json({ status: 0 });
  });

  app.get('/propertySpecialists/prioritizedListing', (c) => {
    ownQuery(c);
    const { objectId, apexaAgentType } = query(c, 'objectId', 'apexaAgentType');
    const { agentId } = c.var.agent.user;
    const result = findPlacement(world, objectId, apexaAgentType.split('_')[0])
      .priorities.filter((one) => one.agentId === agentId)
      .map(({ listingId, typeCode }) => ({
        listingId,
        typeCode,
        listingTypeCode: findListing(world, listingId).type.toLowerCase(),
      }));
    return c.json({ result });
  });

  app.post('/propertySpecialists/prioritizedListing', async (c) => {
    ownQuery(c);
    const { listingId, objectId, typeCode } = await json<{
      agentId: number;
      listingId: number;
      typeCode: string;
      objectId: string;
    }>(c, 'agentId', 'listingId', 'typeCode', 'objectId');
    const { agentId } = c.var.agent.user;
    const chosen = findOwnListing(c, world, listingId);
    const placement = findPlacement(world, objectId, typeCode.split('_')[0]);
    // One listing for sale and one for rent.
    placement.priorities = placement.priorities.filter(
      (one) => one.agentId !== agentId || findListing(world, one.listingId).type !== chosen.type,
    );
    placement.priorities.push({ agentId, listingId, typeCode });
    return c.json({ status: 0 });
  });
};
