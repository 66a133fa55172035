import { ofMarket } from '@vd/base/constants/markets';

/** With more listings than this, an agent would be alerted all day. */
export const NUMBER_OF_LISTINGS_FOR_BROAD_CRITERIA = ofMarket({ sg: 300, my: 1000, th: 300 });

export const getIsBroadSearchCriteria = (count = 0) =>
  count > NUMBER_OF_LISTINGS_FOR_BROAD_CRITERIA;
