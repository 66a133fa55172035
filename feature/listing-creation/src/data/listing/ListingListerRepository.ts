import { injects } from '@core/injection';
import { ListingDao } from '@core/local-database';
import { DraftRepository } from './DraftRepository';

/** Whom to contact about the listing of a draft. */
export class ListingListerRepository extends DraftRepository {
  updateListerName = this.writes('listerName');
  updateListerMobile = this.writes('listerMobile');
  updateListerPhone = this.writes('listerPhone');
  updateListerEmail = this.writes('listerEmail');
  updateListerLineId = this.writes('listerLineId');
  updatePendingFetchLicense = this.writes('pendingFetchLicense');

  /** A new licence has yet to be looked up in the agent registry. */
  updateListerLicense(draftId: string, listerLicense?: string | null) {
    return this.write(draftId, { listerLicense, pendingFetchLicense: Boolean(listerLicense) });
  }

  /** Takes what the registry knows of a licence, unless the agent has changed it meanwhile. */
  updateVerifiedLister(draftId: string, licence: string, name?: string | null) {
    return this.dao.upsertListing(draftId, (draft) => {
      if (draft.listerLicense !== licence) return;
      draft.listerName = name ?? null;
      draft.pendingFetchLicense = false;
    });
  }
}
injects(ListingListerRepository, [ListingDao], 'Singleton');
