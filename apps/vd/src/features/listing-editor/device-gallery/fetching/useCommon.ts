import { useLocalize } from '@vd/base/locale/useLocalize';
import dayjs from 'dayjs';
import { useCallback } from 'react';
import type { MediaSectionTitle } from './DeviceMediaAsset';

/** Media are shown by the time since they were changed: this week, this month, by month, by year. */
export function useCommon() {
  const { formatMessage } = useLocalize();

  /** `seconds` since 1970. */
  const getSection = useCallback(
    (seconds: number): MediaSectionTitle => {
      const [date, now] = [dayjs.unix(seconds), dayjs()];
      if (now.diff(date, 'day') < 7) {
        return { order: 0, title: formatMessage({ id: 'edit_listing.media_gallery_recent' }) };
      }
      if (date.isSame(now, 'month')) {
        return { order: 1, title: formatMessage({ id: 'edit_listing.media_gallery_last_month' }) };
      }
      if (date.isSame(now, 'year')) {
        return { order: 14 - date.month(), title: date.format('MMMM') };
      }
      return { order: 15 + now.year() - date.year(), title: date.format('YYYY') };
    },
    [formatMessage],
  );

  return { getSection };
}
