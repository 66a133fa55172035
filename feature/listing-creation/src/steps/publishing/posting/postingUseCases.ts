import { injects } from '@core/injection';
import { Loading, success } from '@core/result';
import { ObservableUseCase } from '@core/usecase';
import { defer, map, startWith } from 'rxjs';
import { ListingRepository } from '../../../data/listing/ListingRepository';
import type { CurrencyTypeCode, Marketplace } from '../../../data/listings-wrapper/codes';

/** What is bought on one portal. */
export interface Purchase {
  brand: Marketplace;
}

interface Posting {
  isUnifiedAdProductAppEnabled: boolean;
  listingId: number;
  currencyTypeCode: CurrencyTypeCode;
  /** Where in the app the agent asked for it. */
  origin: string;
}

interface PricedPosting extends Posting {
  agentId: string;
  /** What the agent has agreed to pay. */
  expectedCredit: number;
}

/** Sends one request, once. Whoever asks tells the agent what came of it. */
abstract class PostingUseCase<P extends Posting> extends ObservableUseCase<[posting: P]> {
  constructor(protected readonly listings: ListingRepository) {
    super();
  }

  protected abstract send(posting: P): Promise<unknown>;

  execute(posting: P) {
    return defer(() => this.send(posting)).pipe(map(success), startWith(Loading));
  }

  onException() {}
}

type Publication = Posting & { publishes: Purchase[] };

export class PublishListingUseCase extends PostingUseCase<Publication> {
  protected send({ listingId, publishes, currencyTypeCode, origin, ...posting }: Publication) {
    return posting.isUnifiedAdProductAppEnabled
      ? this.listings.publishListingV2(listingId, { publishes, currencyTypeCode, origin })
      : this.listings.publishListing(listingId, publishes);
  }
}
injects(PublishListingUseCase, [ListingRepository]);

type Reposting = PricedPosting & { reposts?: Purchase[] };

export class RepostListingUseCase extends PostingUseCase<Reposting> {
  protected send({ listingId, reposts = [], currencyTypeCode, origin, ...posting }: Reposting) {
    const { agentId, expectedCredit } = posting;
    return posting.isUnifiedAdProductAppEnabled
      ? this.listings.repostListingV2(listingId, { reposts, currencyTypeCode, origin })
      : this.listings.repostListing(listingId, agentId, expectedCredit, origin);
  }
}
injects(RepostListingUseCase, [ListingRepository]);

type Activation = PricedPosting & { reactivates?: Purchase[] };

export class ActivateListingUseCase extends PostingUseCase<Activation> {
  protected send({
    listingId,
    reactivates = [],
    currencyTypeCode,
    origin,
    ...posting
  }: Activation) {
    const { agentId, expectedCredit } = posting;
    return posting.isUnifiedAdProductAppEnabled
      ? this.listings.reactivateListingV2(listingId, { reactivates, currencyTypeCode, origin })
      : this.listings.activateListing(listingId, agentId, expectedCredit, origin);
  }
}
injects(ActivateListingUseCase, [ListingRepository]);
