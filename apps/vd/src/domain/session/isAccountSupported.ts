import { Config } from '@core/env';
import { Countries } from '@vd/base/constants/markets';
import type { ProfileData } from '@vd/domain/account/ProfileData';

export function isAccountSupported({ webUser }: ProfileData) {
  const { code, accountType, accountSubtype } = webUser?.accountRule ?? {};
  const isListed = (list: string, value?: string) => !!value && list.split(',').includes(value);
  const isForWebOnly =
    Config.COUNTRY === Countries.Th &&
    isListed(Config.SITE_ACCOUNT_TYPES, accountType) &&
    isListed(Config.SITE_ACCOUNT_SUBTYPES, accountSubtype);
  return code !== 'DEVELOPER' && !isForWebOnly;
}
