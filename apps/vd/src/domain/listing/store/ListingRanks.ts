import { Newest } from '@core/lifecycle';
import { perform } from '@vd/domain/requests/perform';
import { getIsRankLoading } from '../getIsRankLoading';
import type { ManagedListing } from '../ManagedListing';
import { ListingLoading } from './ListingLoading';
import type { Rank, Ranks } from './ListingRequests';

const batchSize = 10;
/** In milliseconds. */
const pollInterval = 10_000;

/** How the listings stand among comparable ones. */
export abstract class ListingRanks extends ListingLoading {
  listingRankingData: Partial<Record<string, Rank & { lastUpdated: Date }>> = {};
  listingRankingDataV2: { rank: Ranks; lastUpdated?: Date } = { rank: {} };
  /** Null until the first batch of a read has ended. */
  listingRankingDataV2Error: boolean | null = null;
  /** An action is about to change the ranks. */
  listingRankActionRefresh = false;
  rankPrediction: Rank | null = null;
  listingRankLoading = false;
  listingRankingFetchInfo = { isLoading: true };
  showRankingModal = false;
  listExpBottomSheetHide = false;
  listingRankImproveImpressionCalled = new Map<number, boolean>();
  /** The listings whose new rank is still being computed. */
  currentlyFetchingListingRanks: Partial<Record<string, true>> = {};
  listRankFetchInterval?: ReturnType<typeof setInterval> = undefined;
  /** Where the property data of the operator is in doubt: not to be edited or activated. */
  korvelAffectedListingIds: number[] = [];
  private readonly predictions = new Newest();

  startListingRankLoading() {
    this.listingRankLoading = true;
    this.listingRankingFetchInfo = { isLoading: true };
  }

  endListingRankLoading() {
    this.listingRankLoading = false;
    this.listingRankingFetchInfo = { isLoading: false };
  }

  async fetchListingRank(listingId: number) {
    await perform({
      send: () => this.requests.rank(listingId),
      show: (rank) => {
        const entry = { ...rank, lastUpdated: new Date() };
        this.listingRankingData = { ...this.listingRankingData, [listingId]: entry };
      },
    });
  }

  async fetchListingRankV2(listingIds: number[]) {
    await this.readRanks(listingIds, 'fetching rank for listingids');
  }

  /** Reads every rank that is held again, as after an action that changes them. */
  async refreshAllListingRankV2() {
    const held = Object.keys(this.listingRankingDataV2.rank);
    await this.readRanks(held, 'refreshing rank');
    this.listingRankActionRefresh = false;
  }

  /** The rank that a listing would have after an action. */
  async fetchRankPrediction(listingId: number, listingActivity: string) {
    await perform({
      fetches: this.predictions,
      send: () => this.requests.ranks({ listingIds: listingId, listingActivity }),
      show: ({ rank }) => {
        const predicted = rank[listingId];
        if (predicted) this.rankPrediction = { rank: predicted.rank, total: predicted.total };
      },
      fail: () => {
        this.rankPrediction = null;
      },
    });
  }

  /** Asks for the new rank of a listing that was just posted until there is one. */
  async fetchListRankData({ listing }: { listing: ManagedListing }) {
    this.currentlyFetchingListingRanks[listing.id] = true;
    this.listRankFetchInterval ??= setInterval(this.pollRanks, pollInterval);
  }

  async getKORVELAffectedListingIds() {
    await perform({
      task: 'fetching KORVEL affected listing ids',
      send: () => this.requests.doubtfulListings(),
      show: (ids) => {
        this.korvelAffectedListingIds = ids ?? [];
      },
    });
  }

  protected stopRankPoll() {
    clearInterval(this.listRankFetchInterval);
    this.listRankFetchInterval = undefined;
    this.currentlyFetchingListingRanks = {};
  }

  private async readRanks(listingIds: (number | string)[], task: string) {
    const { agentId } = this.authStore;
    this.startListingRankLoading();
    this.listingRankingDataV2Error = null;
    for (let start = 0; start < listingIds.length; start += batchSize) {
      // The agent may log out between two batches.
      if (this.authStore.agentId !== agentId) break;
      await perform({
        task,
        send: () => this.requests.ranks({ listingIds: listingIds.slice(start, start + batchSize) }),
        show: ({ rank }) => {
          const ranks = { ...this.listingRankingDataV2.rank, ...rank };
          this.listingRankingDataV2 = { rank: ranks, lastUpdated: new Date() };
          this.listingRankingDataV2Error = false;
        },
        fail: () => {
          this.listingRankingDataV2Error = true;
        },
      });
    }
    this.endListingRankLoading();
  }

  private async pollRanks() {
    const marked = Object.keys(this.currentlyFetchingListingRanks);
    if (marked.length === 0) return this.stopRankPoll();
    await perform({
      task: 'getting listing rank',
      send: () => this.requests.newRanks(marked),
      show: ({ results = [] }) => {
        for (const rankingData of results) {
          const listing = this.getListingById(rankingData.listingId);
          if (listing) this.updateListing(listing, false, { rankingData });
        }
      },
    });
    // Also one that the answers never mention is given up, when its time is over.
    for (const id of marked) {
      const listing = this.getListingById(id);
      if (!listing || !getIsRankLoading(listing)) delete this.currentlyFetchingListingRanks[id];
    }
  }
}
