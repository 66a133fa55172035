import { randomUUID } from 'node:crypto';
import { HTTPException } from 'hono/http-exception';
import { json, query, refuse, requireOwn, signedIn } from '../checks';
import { type LeadFile, leadFile } from '../data/leadFile';
import {
  countLead,
  type Label,
  type Lead,
  labelsOf,
  leadRecord,
  leadsOfAgent,
  leadTopic,
  receiveLead,
} from '../data/leads';
import { listingsOf, titleOf } from '../data/listings';
import { eventStream } from '../eventStream';
import type { Routes } from '../World';

type Query = Partial<Record<string, string>>;

const typeOf = ({ listing }: Lead) => {
  if (!listing) return 'AGENT_PROFILE';
  return listing.status === 'ACT' ? 'ACTIVE_LISTING' : 'INACTIVE_LISTING';
};

/** Whether a lead passes the parameter of this name. Lists come with commas between the codes. */
const filters: Record<string, (lead: Lead, codes: string[]) => boolean> = {
  quality: ({ quality }, codes) => codes.includes(quality),
  source: ({ interestHistory }, codes) => codes.includes(interestHistory[0]?.contactSource ?? ''),
  type: (lead, codes) => codes.includes(typeOf(lead)),
  role: ({ role }, codes) => codes.includes(role),
  leadIntent: ({ reasonForContact }, codes) =>
    reasonForContact === null || codes.includes(reasonForContact),
  status: ({ isRead }, codes) => codes.includes(isRead ? 'READ' : 'NEW'),
  isCoBrokeLead: ({ isCoBrokeLead }) => isCoBrokeLead,
  labels: ({ labelIds }, codes) => labelIds.some((id) => codes.includes(id)),
  listingId: ({ listing }, [id]) => String(listing?.id) === id,
  consumerUmstid: ({ consumerUmstid }, [id]) => consumerUmstid === id,
  consumerMobileHash: ({ consumerMobileHash }, [hash]) => consumerMobileHash === hash,
  whatsappUsername: ({ whatsappUsername }, [name]) => whatsappUsername === name,
};

const passes = (lead: Lead, asked: Query) =>
  Object.entries(filters).every(([name, isMeant]) => {
    const value = asked[name];
    return value === undefined || isMeant(lead, value.split(','));
  });

const paginationOf = (totalRecords: number, page: number, limit: number, rest: number) => ({
  page,
  limit,
  totalRecords,
  totalPages: Math.ceil(totalRecords / limit),
  hasNext: rest > limit,
});

/** One page of what the search has found. */
const pageOf = <Item>(items: Item[], asked: { page: string; limit: string }) => {
  const [page, limit] = [Number(asked.page), Number(asked.limit)];
  const rest = items.slice((page - 1) * limit);
  return {
    data: rest.slice(0, limit),
    pagination: paginationOf(items.length, page, limit, rest.length),
  };
};

const enquirerFields = [
  'consumerName',
  'consumerEmail',
  'consumerMobile',
  'consumerUmstid',
  'consumerMobileHash',
  'whatsappUsername',
] as const;

const enquirerRecord = (lead: Lead) =>
  Object.fromEntries(enquirerFields.map((field) => [field, lead[field]]));

/** What the search suggests: everybody and every listing once, as there may be many leads of each. */
const suggestions = <Item>(records: Item[]) => [
  ...new Map(records.map((record) => [JSON.stringify(record), record])).values(),
];

const holds = (text: string, ...values: (string | null | undefined)[]) =>
  values.some((value) => value?.toLowerCase().includes(text.trim().toLowerCase()));

export const routes: Routes = (app, world) => {
  /** By the token of the link. */
  const files = new Map<string, LeadFile>();

  app.get('/files/:token', (c) => {
    const file = files.get(c.req.param('token'));
    if (!file) throw refuse(404, 'This file is gone.');
    return c.body(file.content, 200, { 'Content-Type': file.type });
  });

  app.use(signedIn(world));
  app.use(async (c, next) => {
    const { agentId } = c.req.query();
    if (agentId) requireOwn(c, agentId);
    await next();
  });

  const find = (agentId: number, leadId: string) => {
    const lead = leadsOfAgent(world, agentId).find((one) => one.leadId === leadId);
    if (lead) return lead;
    const message = 'Lead Details Not Found';
    throw new HTTPException(404, { res: Response.json({ message }, { status: 404 }) });
  };

  const markAsRead = (lead: Lead) => {
    if (!lead.isRead) countLead(world, lead, { unread: -1, total: 0 });
    lead.isRead = true;
  };

  app.get('/sse/event-bridge', (c) => {
    query(c, 'agentId', 'locale', 'region');
    return eventStream(c, world, leadTopic(c.var.agent.user.agentId));
  });

  app.get('/v2/lead-management/leads', (c) => {
    const asked = query(c, 'locale', 'region', 'agentId', 'page', 'pageSize');
    const { updatedBefore } = asked;
    const found = leadsOfAgent(world, c.var.agent.user.agentId).filter((lead) =>
      passes(lead, asked),
    );
    const rest = found.filter(
      ({ interestHistory: [last] }) => !updatedBefore || (last?.contactDate ?? '') < updatedBefore,
    );
    const pageSize = Number(asked.pageSize);
    return c.json({
      isSuccess: true,
      data: rest.slice(0, pageSize).map((lead) => leadRecord(world, lead)),
      pagination: paginationOf(found.length, Number(asked.page), pageSize, rest.length),
    });
  });

  app.get('/v2/lead-management/lead', (c) => {
    const { leadId } = query(c, 'region', 'agentId', 'locale', 'leadId');
    return c.json({
      isSuccess: true,
      data: leadRecord(world, find(c.var.agent.user.agentId, leadId)),
    });
  });

  app.get('/v2/lead-management/leads-count', (c) => {
    query(c, 'locale', 'region', 'agentId');
    const leads = leadsOfAgent(world, c.var.agent.user.agentId);
    const unread = leads.filter(({ isRead }) => !isRead).length;
    return c.json({ isSuccess: true, data: { totalLeads: leads.length, unread } });
  });

  /** Counts the enquiries about one listing, by the way in which they came. */
  app.get('/v3/lead-management/leads-count/listings', (c) => {
    const asked = query(c, 'locale', 'agentId', 'marketplace', 'listingIds');
    const { listingIds, fromDate = '', toDate = '9' } = asked;
    const sources = leadsOfAgent(world, c.var.agent.user.agentId)
      .filter(({ listing }) => String(listing?.id) === listingIds)
      .flatMap(({ interestHistory: [last] }) => last ?? [])
      .filter(({ contactDate }) => contactDate >= fromDate && contactDate <= toDate)
      .map(({ contactSource }) => contactSource);
    const sourceDistribution = [...new Set(sources)].map((source) => ({
      source,
      count: sources.filter((one) => one === source).length,
    }));
    return c.json({
      data: [{ listingId: Number(listingIds), totalLeads: sources.length, sourceDistribution }],
    });
  });

  app.get('/v1/seller-leads/lead-exists', (c) => {
    query(c, 'locale', 'region', 'agentId');
    const leads = leadsOfAgent(world, c.var.agent.user.agentId);
    const hasSellerLeads = leads.some(({ reasonForContact }) => reasonForContact === 'SELL');
    return c.json({ isSuccess: true, data: { hasSellerLeads } });
  });

  app.get('/v3/lead-management/autocomplete', (c) => {
    const asked = query(c, 'locale', 'region', 'agentId', 'freeText', 'match', 'limit', 'page');
    const { freeText, match } = asked;
    const leads = leadsOfAgent(world, c.var.agent.user.agentId);
    const isEnquirer = match === 'enquirer';
    const enquirers = leads
      .filter((lead) => enquirerFields.some((field) => holds(freeText, lead[field])))
      .map(enquirerRecord);
    const listings = leads
      .flatMap(({ listing }) => listing ?? [])
      .filter((listing) => holds(freeText, titleOf(listing), String(listing.id)))
      .map((listing) => ({
        listingId: listing.id,
        localizedTitle: titleOf(listing),
        statusCode: listing.status,
      }));
    return c.json({
      isSuccess: true,
      data: {
        enquirerDetails: pageOf(isEnquirer ? suggestions(enquirers) : [], asked),
        listingDetails: pageOf(isEnquirer ? [] : suggestions(listings), asked),
      },
    });
  });

  app.post('/v2/lead-management/mark-as-contacted', async (c) => {
    const { leadId } = await json<{ leadId: string; cta: string; source: string }>(
      c,
      'leadId',
      'cta',
      'source',
    );
    const lead = find(c.var.agent.user.agentId, leadId);
    markAsRead(lead);
    lead.isContacted = true;
    return c.json({ isSuccess: true });
  });

  app.post('/v2/lead-management/mark-as-read', async (c) => {
    const { leadIds } = await json<{ leadIds: string[] }>(c, 'leadIds');
    for (const leadId of leadIds) markAsRead(find(c.var.agent.user.agentId, leadId));
    return c.json({ isSuccess: true });
  });

  /** Another agent's client for a listing: its own agent hears of it. */
  app.post('/v2/lead-management/leads', async (c) => {
    const { listingId, consumerEmail } = await json<{
      consumerUmstid: string;
      consumerEmail: string;
      listingId?: number;
    }>(c, 'consumerUmstid', 'consumerEmail');
    const isManaged = !listingId || listingsOf(world).some(({ id }) => id === Number(listingId));
    const data = isManaged
      ? receiveLead(world, { listingId, consumerEmail })
      : { listingId, leadId: randomUUID() }; // It reaches an agent whom nobody plays here.
    return c.json({ isSuccess: true, data });
  });

  app.post('/v2/lead-management/leads/multiple', async (c) => {
    const { leads } = await json<{ leads: { listingId: number; consumerEmail: string }[] }>(
      c,
      'leads',
    );
    // They reach the agents of the listings, whom nobody plays here.
    const data = leads.map(({ listingId }) => ({ listingId, leadId: randomUUID() }));
    return c.json({ isSuccess: true, data });
  });

  app.get('/v2/lead-management/labels', (c) => {
    query(c, 'locale', 'region', 'agentId');
    return c.json({ isSuccess: true, data: labelsOf(world)(c.var.agent.user.agentId) });
  });

  app.post('/v2/lead-management/create-label', async (c) => {
    const given = await json<Label>(c, 'name', 'type', 'backgroundColor');
    const labels = labelsOf(world)(c.var.agent.user.agentId);
    if (labels.some(({ name }) => name === given.name)) throw refuse(409, 'This label exists.');
    const label = { ...given, labelId: `${Date.now()}` };
    labels.push(label);
    return c.json({ isSuccess: true, data: label });
  });

  const findLabel = (agentId: number, labelId: string) => {
    const label = labelsOf(world)(agentId).find((one) => one.labelId === labelId);
    if (!label) throw refuse(404, 'There is no such label.');
    return label;
  };

  app.post('/v2/lead-management/update-label', async (c) => {
    const given = await json<Label>(c, 'labelId', 'name', 'type', 'backgroundColor');
    const label = findLabel(c.var.agent.user.agentId, given.labelId);
    return c.json({ isSuccess: true, data: Object.assign(label, given) });
  });

  app.post('/v2/lead-management/delete-label', async (c) => {
    const { labelId } = await json<Label>(c, 'labelId');
    const { agentId } = c.var.agent.user;
    const label = findLabel(agentId, labelId);
    const labels = labelsOf(world)(agentId);
    labels.splice(labels.indexOf(label), 1);
    return c.json({ isSuccess: true, data: label });
  });

  app.post('/v2/lead-management/label-lead', async (c) => {
    const { leadId, labelIds } = await json<{ leadId: string; labelIds: string[] }>(
      c,
      'leadId',
      'labelIds',
    );
    const lead = find(c.var.agent.user.agentId, leadId);
    lead.labelIds = labelIds;
    return c.json({ isSuccess: true, data: leadRecord(world, lead).labels });
  });

  /** Nobody reads e-mails here: the reply carries the link that the agent would get. */
  app.post('/v2/lead-management/download-link', async (c) => {
    const { startDate, leadType } = await json<{
      fileFormat: string;
      startDate: string;
      leadType: string;
    }>(c, 'fileFormat', 'startDate', 'leadType');
    const rows = leadsOfAgent(world, c.var.agent.user.agentId)
      .map((lead) => leadRecord(world, lead))
      .filter((lead) => leadType.includes(lead.leadType) && (lead.updatedOn ?? '') >= startDate);
    const token = randomUUID();
    files.set(token, leadFile(rows));
    const link = `${world.settings.ORIGINS['portal-web']}/lead-management?downloadToken=${token}`;
    return c.json({ isSuccess: true, data: { link } });
  });

  app.get('/v2/lead-management/download', (c) => {
    const { token } = query(c, 'locale', 'region', 'agentId', 'token');
    const file = files.get(token);
    if (!file) throw refuse(404, 'This link has expired.');
    const downloadUrl = `${world.settings.ORIGINS['lead-management']}/files/${token}`;
    return c.json({ isSuccess: true, data: { downloadUrl, fileName: file.fileName } });
  });
};
