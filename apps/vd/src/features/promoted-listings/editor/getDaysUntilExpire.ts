import type { ManagedListing } from '@vd/domain/listing/ManagedListing';
import dayjs from 'dayjs';

/** The whole days for which the listing stays on the portal; nothing when it does not expire. */
export const getDaysUntilExpire = ({ dates }: Pick<ManagedListing, 'dates'>) =>
  dates?.expiry && Math.max(0, dayjs.unix(dates.expiry.unix).diff(dayjs(), 'day'));
