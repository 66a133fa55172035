import { ProductTypes } from '@vd/base/constants/productCodes';
import type { DaySchedule } from '@vd/domain/listing/ad-products/AutoRepostSchedule';
import type { SelectedSchedules } from '@vd/domain/listing/ad-products/convertSelectedSchedulesToSchedules';
import { convertSelectedSchedulesToSchedules } from '@vd/domain/listing/ad-products/convertSelectedSchedulesToSchedules';
import type { ManagedListing } from '@vd/domain/listing/ManagedListing';
import { getProductOriginalCharge, getRepostCharge } from '@vd/domain/listing/products/prices';
import dayjs, { type Dayjs } from 'dayjs';
import { type Duration, getIsRecurring } from './schedules';

const timesOn = (schedules: readonly DaySchedule[], weekday: number) =>
  schedules.filter(({ days }) => days.includes(weekday)).flatMap(({ times }) => times);

/** What the first day of a plan takes: only the reposts after its beginning count. */
export function getChargeForTodayAfterProcessingDate(
  schedules: readonly DaySchedule[],
  weekday: number,
  moment: Dayjs,
  charge: number,
) {
  const totalCount = timesOn(schedules, weekday).filter((time) => {
    const [hour = 0, minute = 0] = time.split(':').map(Number);
    return moment.startOf('day').hour(hour).minute(minute).isAfter(moment);
  }).length;
  return { totalCharge: totalCount * charge, totalCount };
}

interface Plan extends Partial<Duration> {
  schedules: readonly DaySchedule[];
}

/** How often a plan reposts a listing, and the credits that it takes for it. */
export function getForecastedCreditsUsageByListing(
  charge: number,
  { start, end, schedules }: Plan,
  isEditing = false,
  interval?: number,
) {
  if (!start?.isValid() || !end?.isValid()) return { cost: 0, count: 0 };
  if (getIsRecurring(interval)) {
    const count = interval > 0 ? Math.max(0, Math.floor(end.diff(start, 'day') / interval)) : 0;
    return { cost: count * charge, count };
  }

  const now = dayjs();
  const first = !isEditing && start.isSame(now, 'day') ? now : start;
  let count = 0;
  for (let moment = first; !moment.isAfter(end); moment = moment.add(1, 'day')) {
    const weekday = moment.day();
    count += moment.isSame(start, 'day')
      ? getChargeForTodayAfterProcessingDate(schedules, weekday, moment, charge).totalCount
      : timesOn(schedules, weekday).length;
  }
  return { cost: count * charge, count };
}

/** A plan as it is edited. */
export interface RepostPlan {
  schedules: SelectedSchedules;
  duration?: Duration;
  interval?: number;
}

/** What a plan takes in all, now and without a discount. */
export function calculateCost(
  { charges }: Pick<ManagedListing, 'charges'>,
  { schedules, duration, interval }: RepostPlan,
  isEditing: boolean,
) {
  const charge = getRepostCharge({ charges });
  const usual = getProductOriginalCharge(charges, { productType: ProductTypes.Repost }) ?? charge;
  const { cost, count } = getForecastedCreditsUsageByListing(
    charge,
    { ...duration, schedules: convertSelectedSchedulesToSchedules(schedules) },
    isEditing,
    interval,
  );
  return { repostCharge: cost, totalScheduleCount: count, originalTotal: count * usual };
}
