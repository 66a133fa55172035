import { Config } from '@core/env';
import { ofMarket } from '@vd/base/constants/markets';

const pack = Config.FLAVOR === 'internal' ? 'internal.100.adcredits' : 'adcredits.100';

/** What 100 ad credits are called in the app stores. */
const tier = (prefix = '') => ({ productId: `${prefix}${Config.STORE_ID}.${pack}` });

export const SG_PRICE_TIER = tier();
export const MY_PRICE_TIER = tier('my.');
export const TH_PRICE_TIER = tier('th.');

export const IN_APP_PURCHASE_PRICE_TIER = ofMarket({
  sg: SG_PRICE_TIER,
  my: MY_PRICE_TIER,
  th: TH_PRICE_TIER,
});
