import { Config } from '@core/env';
import { Countries } from '@vd/base/constants/markets';
import type { ProfileData } from '@vd/domain/account/ProfileData';

// In Thailand, an account with both a type and a subtype of these works on the web alone.
const unsupportedTypes: readonly (string | undefined)[] = ['DEVELOPER', 'AGENCY', 'CORPORATE'];
const unsupportedSubtypes: readonly (string | undefined)[] = ['DEVELOPER', 'MARKETING'];

export function isAccountSupported({ webUser }: ProfileData) {
  const { code, accountType, accountSubtype } = webUser?.accountRule ?? {};
  const isUnsupported =
    Config.COUNTRY === Countries.Th &&
    unsupportedTypes.includes(accountType) &&
    unsupportedSubtypes.includes(accountSubtype);
  return code !== 'DEVELOPER' && !isUnsupported;
}
