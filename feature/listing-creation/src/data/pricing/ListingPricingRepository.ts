import { injects } from '@core/injection';
import { ListingDao } from '@core/local-database';
import { DraftRepository } from '../listing/DraftRepository';

/** The price of a draft and its texts. */
export class ListingPricingRepository extends DraftRepository {
  updatePriceType = this.writes('priceType');
  updatePriceMaintenanceFee = this.writes('priceMaintenanceFee');

  /** A price that was once taken from the insights counts as such, whatever the agent makes of it. */
  updatePriceValue(draftId: string, price?: number | null, isFromInsights = false) {
    return this.dao.upsertListing(draftId, (draft) => {
      draft.priceValue = price ?? null;
      if (isFromInsights) draft.updatedPriceWithInsights = true;
    });
  }

  updatePrimaryHeadlineText(draftId: string, text: string, locale: string, brand: string) {
    return this.write(draftId, {
      primaryHeadlineText: text,
      primaryHeadlineLocale: locale,
      primaryHeadlineBrand: brand,
    });
  }

  updatePrimaryDescriptionText(draftId: string, text: string, locale: string, brand: string) {
    return this.write(draftId, {
      primaryDescriptionText: text,
      primaryDescriptionLocale: locale,
      primaryDescriptionBrand: brand,
    });
  }

  updateSecondaryHeadlineText(draftId: string, text: string, locale: string, brand: string) {
    return this.write(draftId, {
      secondaryHeadlineText: text,
      secondaryHeadlineLocale: locale,
      secondaryHeadlineBrand: brand,
    });
  }

  updateSecondaryDescriptionText(draftId: string, text: string, locale: string, brand: string) {
    return this.write(draftId, {
      secondaryDescriptionText: text,
      secondaryDescriptionLocale: locale,
      secondaryDescriptionBrand: brand,
    });
  }

  /** Copies the primary texts over the secondary ones, when both are there. */
  async updateSecondaryHeadlineDescription(draftId: string) {
    const { primaryHeadlineText, primaryDescriptionText } = await this.dao.get(draftId);
    if (!primaryHeadlineText || !primaryDescriptionText) return undefined;
    return this.write(draftId, {
      secondaryHeadlineText: primaryHeadlineText,
      secondaryDescriptionText: primaryDescriptionText,
    });
  }
}
injects(ListingPricingRepository, [ListingDao], 'Singleton');
