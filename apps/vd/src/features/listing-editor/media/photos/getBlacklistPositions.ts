import { MediaStatusCodes } from '@vd/shell/constants/mediaCodes';
import { type DisplayedMedium, isListed } from '../section/DisplayedMedium';

/**
 * For each photo the places that it may not come to: a suspended one does not become the first,
 * which stands for the listing.
 */
export const getBlacklistPositions = ({
  displayedData,
}: {
  displayedData: readonly DisplayedMedium[];
}) =>
  displayedData.map((photo) =>
    isListed(photo) && photo.statusCode === MediaStatusCodes.Susp ? [0] : [],
  );
