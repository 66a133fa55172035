import { streamSSE } from 'hono/streaming';
import { json, query, refuse } from '../../checks';
import { type Routes, shared } from '../../World';

interface Facts {
  projectName?: string;
  location?: string;
  projectData?: { completionYear?: number; tenure?: string };
  projectHistoricalData?: { sales?: { historicalPsf?: { date: string; psf: number }[] } };
  filterContext?: { bedrooms?: number };
  similarTransactions?: Record<string, { projectName?: string; salePrice?: number }[]>;
  pastTransactions?: Record<string, { transactedPrice: number }[]>;
  pricingData?: {
    valuationInfo?: { current_estivo: number; total_comparables_transactions: number };
    pastSaleTransactions?: { transactionDate: string; salePrice: number }[];
  };
}

const money = (amount = 0) => `S$ ${Math.round(amount).toLocaleString('en-SG')}`;

/** What is written of each kind, point by point. */
const points: Record<string, (facts: Facts) => string[]> = {
  PROJECT_TALKING_POINTS({ projectName, location, projectData, projectHistoricalData }) {
    const trend = projectHistoricalData?.sales?.historicalPsf ?? [];
    const [first, last] = [trend[0], trend.at(-1)];
    return [
      `${projectName} in ${location} was completed in ${projectData?.completionYear}.`,
      `Its tenure is ${projectData?.tenure?.toLowerCase()}.`,
      `The median price went from ${money(first?.psf)} psf in ${first?.date} to ${money(last?.psf)} psf in ${last?.date}.`,
    ];
  },
  PROJECT_PAST_TRANSACTIONS({ pastTransactions = {} }) {
    const prices = Object.values(pastTransactions)
      .flat()
      .map(({ transactedPrice }) => transactedPrice);
    return [
      `Homes like these changed hands for ${money(Math.min(...prices))} to ${money(Math.max(...prices))}.`,
    ];
  },
  PROJECT_RECENTLY_TRANSACTED({ similarTransactions = {} }) {
    const names = Object.values(similarTransactions)
      .flat()
      .map((one) => one.projectName);
    return [`Buyers who look here also look at ${names.slice(0, 3).join(', ')}.`];
  },
  UNIT_OVERVIEW: ({ projectName, location, pricingData }) => [
    `The unit lies in ${projectName}, ${location}.`,
    `It is worth about ${money(pricingData?.valuationInfo?.current_estivo)} today.`,
  ],
  UNIT_VALUATION_ESTIMATE: ({ pricingData }) => [
    `The estimate rests on ${pricingData?.valuationInfo?.total_comparables_transactions} comparable sales.`,
  ],
  UNIT_PAST_TRANSACTIONS({ pricingData }) {
    const [last] = pricingData?.pastSaleTransactions ?? [];
    return [`It was last sold in ${last?.transactionDate} for ${money(last?.salePrice)}.`];
  },
  UNIT_RECENTLY_TRANSACTED({ similarTransactions = {} }) {
    const sold = similarTransactions.pastSaleTransactions?.length ?? 0;
    return [`${sold} similar homes around were sold within the year.`];
  },
};

const pieces = 4;

/** How many of the next summaries break off half-way. */
export const brokenSummariesOf = shared(() => ({ left: 0 }));

export const routes: Routes = (app, world) => {
  app.post('/v2/ai-summary/generate', async (c) => {
    query(c, 'region');
    const { types, context } = await json<{
      types: string[];
      context: Facts & { marketContext?: Facts };
    }>(c, 'types', 'context');
    const unknown = types.find((type) => !points[type]);
    if (unknown || !context.location) throw refuse(400, `Nothing to write of ${unknown}.`);

    const broken = brokenSummariesOf(world);
    const breaksOff = broken.left > 0;
    if (breaksOff) broken.left -= 1;
    return streamSSE(c, async (stream) => {
      const send = (message: object) => stream.writeSSE({ data: JSON.stringify(message) });
      await send({ type: 'stream_start', data: { types } });
      for (const insightType of types) {
        const facts = { ...context.marketContext, ...context };
        const text = (points[insightType]?.(facts) ?? []).map((point) => `- ${point}`).join('\n');
        await send({ type: 'insight_start', insightType });
        for (let piece = 1; piece <= pieces; piece += 1) {
          const accumulated = text.slice(0, (text.length * piece) / pieces);
          await send({ type: 'insight_chunk', insightType, accumulated });
          await stream.sleep(30);
          if (breaksOff && piece === pieces / 2) return;
        }
        await send({ type: 'insight_complete', insightType, text });
      }
      await send({ type: 'stream_complete', data: {} });
    });
  });
};
