import { MediaStatusCodes } from '@vd/shell/constants/mediaCodes';

/**
 * For each photo the places that it may not come to: a suspended one does not become the first,
 * which stands for the listing.
 */
export const getBlacklistPositions = ({
  displayedData,
}: {
  displayedData: readonly { statusCode?: unknown }[];
}) => displayedData.map(({ statusCode }) => (statusCode === MediaStatusCodes.Susp ? [0] : []));
