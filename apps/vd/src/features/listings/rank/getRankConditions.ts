import { Config } from '@core/env';
import { Countries } from '@vd/base/constants/markets';
import type { AdProduct } from '@vd/domain/listing/ad-products/AdProduct';
import type { ManagedListing } from '@vd/domain/listing/ManagedListing';
import { RankApexaAgentType } from '@vd/domain/placements/placementKeys';

/** From this quality on, Zippon is worth its credits. */
export const LISTING_QUALITY_SCORE = 95;

/** The placement on the condominium or estate of the listing. */
export interface PlaceFacts {
  noOfAvailableSlots: number;
  isCreditInsufficient: boolean;
  hasAlreadyBooked: boolean;
}

interface Facts {
  item: Pick<ManagedListing, 'qualityScore' | 'pointOfInterest'>;
  adProductData?: Pick<AdProduct, 'isActive'>;
  /** For Zippon. */
  isCreditInsufficient: boolean;
  typeCode: RankApexaAgentType;
  place: PlaceFacts;
}

/** Which actions would move the listing up, in the market of this build. */
export function getRankConditions({
  item: { qualityScore = LISTING_QUALITY_SCORE, pointOfInterest },
  adProductData,
  isCreditInsufficient,
  typeCode,
  place,
}: Facts) {
  const isThai = Config.COUNTRY === Countries.Th;
  const isActive = !!adProductData?.isActive;
  const isPoor = qualityScore < LISTING_QUALITY_SCORE;
  const isZipponRuledOut = isCreditInsufficient || isPoor || isActive;
  const isPlaceUnavailable = place.noOfAvailableSlots === 0 || place.isCreditInsufficient;
  return {
    mrtCondition:
      !place.hasAlreadyBooked &&
      isPlaceUnavailable &&
      !!pointOfInterest?.mrt?.length &&
      typeCode !== RankApexaAgentType.Others,
    zipponCondition: !isThai && !isZipponRuledOut,
    repostCondition: !isThai && isZipponRuledOut,
    isZipponTh: isThai && !!adProductData && !isActive && qualityScore > LISTING_QUALITY_SCORE,
    isRepostTh: isThai && (isActive || isPoor),
  };
}
