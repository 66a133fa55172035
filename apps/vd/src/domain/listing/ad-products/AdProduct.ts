import type { ProductType } from '@vd/base/constants/productCodes';
import type { DaySchedule } from './AutoRepostSchedule';

/** A paid product of a listing, running or on offer. */
export interface AdProduct {
  productType: ProductType;
  isActive?: boolean;
  /** Renews by itself. */
  isAuto?: boolean;
  isDisabled?: boolean;
  isPaused?: boolean;
  startDate?: string | null;
  endDate?: string | null;
  creditsCharged?: number | null;

  // Zippon Pro only.
  slotsLeft?: number;
  productNotificationStatus?: boolean;

  // The automatic repost only.
  autoRepostId?: number;
  durationInWeeks?: number | null;
  recurring?: number | null;
  schedules?: DaySchedule[];
  pausedText?: string;
}
