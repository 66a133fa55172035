import { useLocalize } from '@vd/base/locale/useLocalize';
import { formatISODateForCurrentLocale } from '@vd/base/utilities/dates/formatISODateForCurrentLocale';
import { SelectionRowLayout } from '@vd/kit/layouts/SelectionRowLayout';
import type { Dayjs } from 'dayjs';
import { SectionLayout } from './SectionLayout';
import { TH_DISPLAYED_DURATION_FORMAT } from './schedules';

interface Props {
  onAddPress: () => void;
  /** Today, unless given. */
  endDuration?: Dayjs;
}

/** Until when a listing is reposted every so many days. */
export function PartialDuration({ onAddPress, endDuration }: Props) {
  const { formatMessage, locale } = useLocalize();
  return (
    <SectionLayout
      id="auto-repost-select-time-schedules-section"
      title={formatMessage({ id: 'auto_repost.select_end_date' })}
    >
      <SelectionRowLayout
        title={formatMessage({ id: 'end_date' })}
        description={formatISODateForCurrentLocale(
          endDuration,
          TH_DISPLAYED_DURATION_FORMAT,
          locale,
        )}
        addTitle={formatMessage({ id: 'auto_repost.change_date' })}
        onAddPress={onAddPress}
        isLast
      />
    </SectionLayout>
  );
}
