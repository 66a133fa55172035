import type { Context, Hono } from 'hono';
import { json, query, refuse } from '../../checks';
import { pdfOf } from '../../data/pdfOf';
import { type Prospect, prospectsOf } from '../../data/prospects';
import type { Env, World } from '../../World';

interface Wanted {
  filters: Record<string, unknown>;
  sort: { field: 'valuation' | 'estimatedGainsPercent' | 'ssdMopDate'; direction: 'asc' | 'desc' };
}

type Publish = (c: Context, name: string, content: string, type: string) => string;

/** What each criterion asks of a home. */
const checks: Record<string, (prospect: Prospect, value: never) => boolean> = {
  propertyType: ({ propertyType }, type: string) => propertyType === type,
  district: ({ district }, code: string) => district === code,
  planningArea: ({ planningArea }, name: string) => planningArea === name,
  streetName: ({ streetName }, name: string) => streetName === name,
  projectId: ({ projectId }, id: number | string) => String(projectId) === String(id),
  latitude: () => true,
  longitude: () => true,
  leaseType: ({ row }, type: string) => row.leaseType === type,
  bedrooms: ({ row }, counts: number[]) => counts.includes(row.bedrooms),
  bathrooms: ({ row }, counts: number[]) => counts.includes(row.bathrooms ?? 0),
  gainsPercentFrom: ({ row }, percent: number) => row.estimatedGainsPercent >= percent,
  valuationFrom: ({ row }, amount: number) => row.estimatedValue >= amount,
  valuationTo: ({ row }, amount: number) => row.estimatedValue <= amount,
  sizeSqftFrom: ({ row }, size: number) => row.areaSqft >= size,
  sizeSqftTo: ({ row }, size: number) => row.areaSqft <= size,
  ssdDateFrom: ({ row }, date: string) => row.ssdMopDate >= date,
  ssdDateTo: ({ row }, date: string) => row.ssdMopDate <= date,
  mopDateFrom: ({ row }, date: string) => row.ssdMopDate >= date,
  mopDateTo: ({ row }, date: string) => row.ssdMopDate <= date,
  lastTransactionDateFrom: ({ row }, date: string) => row.lastTransactionDate >= date,
};

function find(world: World, { filters, sort }: Wanted) {
  const wanted = Object.entries(filters).map(([name, value]) => {
    const check = checks[name];
    if (!check) throw refuse(400, `There is no filter "${name}".`);
    return (prospect: Prospect) => check(prospect, value as never);
  });
  const member = sort.field === 'valuation' ? 'estimatedValue' : sort.field;
  const direction = sort.direction === 'asc' ? 1 : -1;
  return prospectsOf(world)
    .filter((prospect) => wanted.every((check) => check(prospect)))
    .map(({ row }) => row)
    .sort((one, other) => (one[member] > other[member] ? direction : -direction));
}

/** Homes whose owners may sell. */
export function routes(app: Hono<Env>, world: World, publish: Publish) {
  app.post('/v1/getProspects', async (c) => {
    query(c, 'country');
    const { pagination, ...wanted } = await json<
      Wanted & { pagination: { page: number; pageSize: number } }
    >(c, 'filters', 'sort', 'pagination');
    const { page, pageSize } = pagination;
    const found = find(world, wanted);
    return c.json({
      data: found.slice((page - 1) * pageSize, page * pageSize),
      pagination: { page, pageSize, totalCount: found.length },
    });
  });

  app.post('/v1/prospects/export', async (c) => {
    query(c, 'region');
    const { format, ...wanted } = await json<Wanted & { region: string; format: 'pdf' | 'csv' }>(
      c,
      'filters',
      'sort',
      'region',
      'format',
    );
    const addresses = find(world, wanted).map((row) => row.unstructuredAddress);
    if (addresses.length === 0) return c.json({ data: {} });
    const isPdf = format === 'pdf';
    const file = isPdf
      ? pdfOf(['Addresses of prospects', ...addresses.slice(0, 40)])
      : ['Address', ...addresses.map((address) => `"${address}"`)].join('\n');
    const type = isPdf ? 'application/pdf' : 'text/csv';
    return c.json({ data: { downloadUrl: publish(c, `addresses.${format}`, file, type) } });
  });
}
