import { eventPayLoad } from '@vd/domain/analytics/eventPayLoad';
import dayjs, { type ConfigType } from 'dayjs';
import { TIME_FORMAT } from '../ad-products/convertSelectedSchedulesToSchedules';
import { BaseMapper } from './BaseMapper';

interface AutoRepost {
  day?: string;
  selectTime?: ConfigType;
  /** The times of each weekday. */
  selectedSchedules?: Partial<Record<string, { scheduleTimes: ConfigType[] }>>;
  startDate?: ConfigType;
  endDate?: ConfigType;
  creditForecast?: number;
  creditsUsed?: number;
}

const timeOf = (time: ConfigType) => dayjs(time).format(TIME_FORMAT);
const dateOf = (date: ConfigType) => dayjs(date).format('DD MMM YYYY');

export class AutoRepostAnalyticsMapper extends BaseMapper {
  map(repost: AutoRepost) {
    const { selectTime, selectedSchedules, startDate, endDate } = repost;
    const { listingID, ...listing } = this.baseListingPayload;
    const schedule =
      selectedSchedules &&
      Object.entries(selectedSchedules).flatMap(([day, plan]) =>
        (plan?.scheduleTimes ?? []).map((time) => `${day} ${timeOf(time)}`),
      );
    return {
      ...this.baseListingPayload,
      ...eventPayLoad({
        listingId: listingID,
        propertyType: listing.propertyType,
        listingType: listing.listingType,
        day: repost.day,
        selectTime: selectTime ? timeOf(selectTime) : undefined,
        schedule: schedule?.join(', '),
        ...(startDate && endDate && { startDate: dateOf(startDate), endDate: dateOf(endDate) }),
        creditForecast: repost.creditForecast || undefined,
        creditsUsed: repost.creditsUsed,
      }),
    };
  }
}
