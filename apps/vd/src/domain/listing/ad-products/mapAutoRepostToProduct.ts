import { ProductTypes } from '@vd/base/constants/productCodes';
import type { AdProduct } from './AdProduct';
import type { AutoRepostSchedule } from './AutoRepostSchedule';

const withoutSchedule: AdProduct = {
  productType: ProductTypes.AutoRepost,
  isActive: false,
  isPaused: false,
  creditsCharged: null,
  startDate: null,
  endDate: null,
  durationInWeeks: null,
  recurring: null,
  schedules: [],
  pausedText: '',
  isAuto: false,
};

/** The automatic repost as a product of the listing; null where the market has none. */
export const mapAutoRepostToProduct = (
  config: { isAvailable: boolean } | undefined,
  schedule: AutoRepostSchedule | null | undefined,
): AdProduct | null => {
  if (!config?.isAvailable) return null;
  if (!schedule) return withoutSchedule;
  return {
    productType: ProductTypes.AutoRepost,
    autoRepostId: schedule.id,
    isActive: schedule.statusCode === 'ACTIVE' || schedule.statusCode === 'SCHEDULED',
    isPaused: schedule.statusCode === 'PAUSED',
    creditsCharged: schedule.creditsUsed,
    startDate: schedule.startDate,
    endDate: schedule.endDate,
    durationInWeeks: null,
    recurring: schedule.recurring,
    schedules: schedule.schedules?.map(({ days, times = [] }) => ({ days, times })),
    pausedText: schedule.pauseInfo?.text ?? '',
  };
};
