import { Config } from '@core/env';
import { Countries } from '@vd/base/constants/markets';
import dayjs from 'dayjs';
import utc from 'dayjs/plugin/utc';
import type { ManagedListing } from './ManagedListing';

dayjs.extend(utc);

/** The homes whose listings are ranked. */
const rankedTypes = new Set(['HDB', 'CONDO', 'APT', 'LANDED']);

/** How long a new rank can take. */
const minutes = 5;

/** Whether the rank of a listing is still being computed after it was posted. */
export const getIsRankLoading = ({ property, dates, rankingData }: ManagedListing) => {
  if (Config.COUNTRY !== Countries.Sg || !rankedTypes.has(property?.typeCode ?? '')) return false;
  if (!dates?.lastPosted) return false;
  const posted = dayjs.unix(dates.lastPosted.unix);
  const updatedAt = rankingData?.updatedAt;
  return (
    posted.isAfter(dayjs().subtract(minutes, 'minute')) &&
    (!updatedAt || posted.isAfter(dayjs.utc(updatedAt)))
  );
};
