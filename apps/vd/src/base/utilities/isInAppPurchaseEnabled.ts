import { Config } from '@core/env';
import { Countries } from '@vd/base/constants/markets';

const codesOf = (list: string) => list.split(',').filter(Boolean);

/** The packages that agents can take today. */
export const AccountRuleCode = codesOf(Config.PACKAGES);

export const validateAccountRuleCode = (code?: string | null) =>
  Boolean(code) && AccountRuleCode.includes(code ?? '');

/** A market whose packages are not listed allows all. */
export function isInAppPurchaseEnabled(code: string | null | undefined, market: string) {
  const allowed = market === Countries.Sg ? codesOf(Config.CREDIT_PACKAGES) : [];
  return Boolean(code) && (allowed.length === 0 || allowed.includes(code ?? ''));
}
