import { signedIn } from '../checks';
import { byProject, medianOf, percentile, type Sale, salesOf } from '../data/sales';
import { graphql } from '../graphql';
import type { Routes } from '../World';

type Value = string | number | boolean | null;
interface Condition {
  eq?: Value;
  in?: Value[];
  gte?: string | number;
  lte?: string | number;
}
type Filters = Partial<Record<keyof Sale, Condition>>;
type Order = Record<string, 'asc' | 'desc'>;

const meets = (value: Value, { eq, in: list, gte, lte }: Condition) =>
  (eq === undefined || value === eq) &&
  (list === undefined || list.includes(value)) &&
  (gte === undefined || (value !== null && value >= gte)) &&
  (lte === undefined || (value !== null && value <= lte));

const distinct = <T>(values: T[]) => [...new Set(values.filter((value) => value !== null))];

const sorted = <T extends object>(items: T[], order: Order = {}) => {
  const [[field, direction] = ['', 'asc']] = Object.entries(order);
  const sign = direction === 'desc' ? -1 : 1;
  return [...items].sort((item, next) => {
    const [one, other] = [Reflect.get(item, field), Reflect.get(next, field)];
    if (one === other) return 0;
    return one > other ? sign : -sign;
  });
};

const monthsOf: Record<string, number> = { MONTH: 1, QUARTER: 3, YEAR: 12 };

/** The first days of all periods between two days. */
function periodsOf({ gte = '', lte = '' }: Condition, interval: string) {
  const months = monthsOf[interval] ?? 1;
  const first = new Date(`${gte}T00:00:00Z`);
  first.setUTCDate(1);
  first.setUTCMonth(first.getUTCMonth() - (first.getUTCMonth() % months));
  const periods: string[] = [];
  for (const start = first; start.toISOString().slice(0, 10) <= String(lte); ) {
    periods.push(start.toISOString().slice(0, 10));
    start.setUTCMonth(start.getUTCMonth() + months);
  }
  return periods;
}

const percentilesOf = (sales: Sale[], field: 'transactedPrice' | 'psf') => {
  const values = sales.map((sale) => sale[field]);
  return {
    percentile25th: percentile(values, 0.25),
    percentile50th: percentile(values, 0.5),
    percentile75th: percentile(values, 0.75),
  };
};

export const routes: Routes = (app, world) => {
  app.use(signedIn(world));

  const find = (filters: unknown) =>
    salesOf(world).filter((sale) =>
      Object.entries((filters ?? {}) as Filters).every(([field, condition]) =>
        meets(sale[field as keyof Sale], condition),
      ),
    );

  app.post(
    '/v1/unified-search/graphql',
    graphql({
      SalesMedianPriceMY({ filters, timeInterval }) {
        const sales = find(filters);
        const { contractDate = {} } = filters as Filters;
        const periods = periodsOf(contractDate, String(timeInterval));
        return {
          salesMedianPriceMY: {
            timeIntervalAggregation:
              sales.length === 0
                ? []
                : periods.map((name, index) => {
                    const next = periods[index + 1] ?? '9999';
                    const sold = sales.filter(
                      (sale) => sale.contractDate >= name && sale.contractDate < next,
                    );
                    return {
                      name,
                      count: sold.length,
                      pricePercentileAggregation: percentilesOf(sold, 'transactedPrice'),
                      psfPercentileAggregation: percentilesOf(sold, 'psf'),
                    };
                  }),
          },
        };
      },

      SalesMarketShareMY({ filters, sort, page, pageSize }) {
        const sales = find(filters);
        const projects = byProject(sales).map((sold) => ({
          project: sold[0]?.projectName,
          city: sold[0]?.city,
          state: sold[0]?.state,
          landedType: sold[0]?.landedType,
          propertyType: distinct(sold.map((sale) => sale.propertyTypeEnum)),
          cropType: distinct(sold.map((sale) => sale.cropType)),
          transactionsCount: sold.length,
          median: medianOf(sold, 'transactedPrice'),
          medianPsf: medianOf(sold, 'psf'),
        }));
        const size = Number(pageSize);
        return {
          salesMarketShareMY: {
            results: sorted(projects, sort as Order).slice(
              (Number(page) - 1) * size,
              Number(page) * size,
            ),
            totalTransactionsCount: sales.length,
            uniqueValuesCount: projects.length,
            pageInfo: { page, totalPages: Math.ceil(projects.length / size) },
          },
        };
      },
    }),
  );

  app.post(
    '/v2/graphql',
    graphql({
      SalesMetadataMY({ filters }) {
        const sales = find(filters);
        const valuesOf = (field: keyof Sale) => distinct(sales.map((sale) => sale[field]));
        const fields = [
          'state',
          'bedrooms',
          'propertyTypeEnum',
          'tenureType',
          'myNoStorey',
          'city',
          'landAreaSqft',
          'cropType',
          'transactedPrice',
        ] as const;
        const metadata = Object.fromEntries(fields.map((field) => [field, valuesOf(field)]));
        return { salesMetadataMY: { metadata } };
      },

      SalesSuggestionMY({ type, query, first, filters }) {
        const words = String(query).trim().toUpperCase();
        const projects = byProject(find(filters)).flatMap(([sale]) => sale ?? []);
        const node = (kind: string, { city, state, ...sale }: Sale) => ({
          type: kind,
          location: { city, state, address: sale.address, projectName: sale.projectName },
          property: { propertyType: [sale.propertyTypeEnum] },
        });
        const cities = [...new Map(projects.map((sale) => [sale.city, sale])).values()];
        const found =
          type === 'CITY'
            ? cities.filter(({ city }) => city.includes(words)).map((sale) => node('CITY', sale))
            : [
                ...projects
                  .filter(({ projectName }) => projectName.includes(words))
                  .map((sale) => node('PROJECT', sale)),
                ...projects
                  .filter((sale) => sale.landedType === 'LANDED' && sale.address.includes(words))
                  .map((sale) => node('ADDRESS', sale)),
              ];
        return {
          salesSuggestionMY: { edges: found.slice(0, Number(first)).map((one) => ({ node: one })) },
        };
      },

      SalesTransactionsMY({ filters, sort, after, first }) {
        const sales = sorted(find(filters), sort as Order);
        const start = after ? sales.findIndex(({ id }) => id === after) + 1 : 0;
        const page = sales.slice(start, start + Number(first));
        return {
          salesTransactionsMY: {
            edges: page.map((node) => ({ node })),
            pageInfo: {
              hasNextPage: start + page.length < sales.length,
              endCursor: page.at(-1)?.id ?? null,
              totalCount: sales.length,
            },
          },
        };
      },
    }),
  );
};
