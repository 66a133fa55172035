import { localeSingularOrMultiple } from '@vd/shell/utilities/text';
import type { FormatMessage } from '@vd/shell/utilities/text/FormatMessage';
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
