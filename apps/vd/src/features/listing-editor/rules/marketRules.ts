import { ofMarket } from '@vd/base/constants/markets';

/** Where a listing stands that does not say it: the middle of the capital. */
export const DEFAULT_LAT_LONG = {
  sg: { latitude: 1.2931, longitude: 103.8558 },
  my: { latitude: 3.1478, longitude: 101.6953 },
  th: { latitude: 13.7524, longitude: 100.5018 },
};

export const defaultPosition = ofMarket(DEFAULT_LAT_LONG);
