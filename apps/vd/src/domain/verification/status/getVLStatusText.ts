import type { FormatMessage } from '@vd/base/utilities/text/FormatMessage';
import { localeSingularOrMultiple } from '@vd/base/utilities/text/localeSingularOrMultiple';
import { getDaysUntilVLExpiry } from './expiry';
import { VerifiedListingStatus } from './VerifiedListingStatus';

export function getVLStatusText(
  status: VerifiedListingStatus,
  expiryDate: string | undefined,
  formatMessage: FormatMessage,
) {
  const key = `vl.status.${status}`;
  if (status !== VerifiedListingStatus.ExpiringSoon || !expiryDate) {
    return formatMessage({ id: key });
  }
  const days = Math.max(0, getDaysUntilVLExpiry(expiryDate));
  return formatMessage({ id: localeSingularOrMultiple(key, days) }, { days });
}
