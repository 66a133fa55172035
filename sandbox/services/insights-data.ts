import { signedIn } from '../checks';
import { leadsOf } from '../data/leads';
import { listingsOf } from '../data/listings';
import { performanceOf, totalsOf } from '../data/performance';
import { graphql, OperationRefused } from '../graphql';
import type { Routes } from '../World';

interface Period {
  startDate: string;
  endDate: string;
}

/** The service names the tiers of its ratings so. */
const tiers = ['DOING_GREAT', 'ON_PAR', 'NEEDS_ATTENTION', 'FEW_COMPETITORS'];

const newListing = 7 * 24 * 60 * 60_000;

export const routes: Routes = (app, world) => {
  app.use(signedIn(world));

  function find(id: unknown, agentId: number) {
    const listing = listingsOf(world).find((one) => one.id === Number(id));
    if (listing?.agentId !== agentId) throw new OperationRefused(404, [`No listing ${id}`]);
    return listing;
  }

  app.post(
    '/v1/graphql',
    graphql({
      ListingPerformanceData({ summaryInput }, c) {
        const { listingIds, startDate, endDate } = summaryInput as Period & { listingIds: string };
        const { agentId } = c.var.agent.user;
        const listing = find(listingIds, agentId);
        const days = performanceOf(leadsOf(world), listing, startDate, endDate);
        const { impressions, views, leads } = totalsOf(days);
        const part = (share: number) => Math.round(views * share);
        return {
          listingPerformanceSummary: [
            {
              agentId,
              listingId: listing.id,
              impressions,
              views,
              count: leads,
              lastUpdated: new Date(Date.now() - 2 * 60_000).toISOString(),
              viewsBreakdown: {
                galleryCount: part(0.72),
                floorPlanCount: part(0.31),
                descriptionCount: part(0.44),
                mapCount: part(0.19),
                shortlistCount: part(0.06),
                shareCount: part(0.03),
              },
            },
          ],
          listingPerformanceTrend: [
            { listingId: listing.id, data: days.map((day) => ({ ...day, agentId })) },
          ],
        };
      },

      ListingRatingCard({ input }, c) {
        const { listingId } = input as Period & { listingId: string };
        const { id, postedAt } = find(listingId, c.var.agent.user.agentId);
        const isNew = Date.now() - postedAt < newListing;
        const rating = isNew ? null : tiers[id % tiers.length];
        return { listingRatingCard: { rating, competitorCount: rating ? 12 + (id % 9) : 0 } };
      },
    }),
  );
};
