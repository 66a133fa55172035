import { Config } from '@core/env';

/** How often an agent is told in all what Totavo credits are. */
export const MAXIMUM_MODAL_VISIBILITY_COUNT = 5;

export const CreditSelectorUrls = {
  topUpTotavoCredit: `${Config.ORIGINS['help-web']}/contact-us`,
  creditConversion: `${Config.ORIGINS['agent-web']}/convert-ad-credits`,
};

export const CreditTypeValue = { Universal: 'universal', Ad: 'ad' } as const;
export type CreditTypeValue = (typeof CreditTypeValue)[keyof typeof CreditTypeValue];
