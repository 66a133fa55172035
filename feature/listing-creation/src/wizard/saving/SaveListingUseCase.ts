import { type BuildProfileId, buildProfileId } from '@core/env';
import { injects } from '@core/injection';
import { Loading, type Result, success } from '@core/result';
import { ObservableUseCase, type ReportException } from '@core/usecase';
import { concat, defer, type Observable, of } from 'rxjs';
import type { FieldsVisibility } from '../../base/FieldsVisibility';
import { ListingRepository } from '../../data/listing/ListingRepository';
import type { SavedListing } from '../../data/listing/SavedListing';
import type { Marketplace } from '../../data/listings-wrapper/codes';
import { fittingHeadline, isRewriteOutdated } from '../../data/payload/rewrittenTexts';
import { otherPortalOf } from '../../data/portals';

type Parameters = [
  draftId: string,
  userId: string,
  hasOverlappedUser: boolean,
  visibility: FieldsVisibility,
  saved?: SavedListing,
];

/**
 * Brings the draft to the service: as a new listing, or as what has changed in its listing. Tells what
 * was saved: the agent may go on changing the draft meanwhile.
 */
export class SaveListingUseCase extends ObservableUseCase<Parameters, SavedListing> {
  constructor(
    private readonly listings: ListingRepository,
    private readonly buildProfile: BuildProfileId,
  ) {
    super();
  }

  execute(...parameters: Parameters): Observable<Result<SavedListing>> {
    return concat(
      of(Loading),
      defer(() => this.save(...parameters)),
    );
  }

  onException(exception: unknown, report: ReportException, _draftId: string, userId: string) {
    report(exception, { agentId: userId });
  }

  private async save(...[draftId, userId, hasOverlappedUser, visibility, saved]: Parameters) {
    const otherPortal = hasOverlappedUser && otherPortalOf(this.buildProfile);
    if (otherPortal) await this.writeTextsFor(otherPortal, draftId, userId);

    const draft = await this.listings.get(draftId);
    const sent = draft.listingId
      ? await this.listings.updateListing(draft, visibility, saved)
      : await this.listings.createListing(draft, visibility);
    return success({ draft: sent, visibility });
  }

  /**
   * Once there are texts for the other portal they stay, also when the save fails: the agent may have
   * seen them. Only what AI made of texts that have changed since is written anew.
   */
  private async writeTextsFor(portal: Marketplace, draftId: string, userId: string) {
    const draft = await this.listings.get(draftId);
    const hasTexts = draft.secondaryHeadlineText && draft.secondaryDescriptionText;
    if (draft.listingId || (hasTexts && !isRewriteOutdated(draft))) return;
    await this.listings.generateAlternateDescription(draftId, Number.parseInt(userId, 10), portal);

    // The service takes no longer one, and cuts it in the middle of a word.
    const { secondaryHeadlineText: headline } = await this.listings.get(draftId);
    const fitting = fittingHeadline(headline ?? '');
    if (headline && fitting !== headline) {
      await this.listings.updateSecondaryHeadlineText(draftId, fitting, 'en', portal);
    }
  }
}
injects(SaveListingUseCase, [ListingRepository, buildProfileId]);
