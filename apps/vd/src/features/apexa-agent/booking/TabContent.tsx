import { Config } from '@core/env';
import { formatDay } from '@core/i18n/format';
import { Icons } from '@vd/base/constants/Icons';
import { Countries } from '@vd/base/constants/markets';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { numberWithCommas } from '@vd/base/utilities/numbers';
import { localeSingularOrMultiple } from '@vd/base/utilities/text/localeSingularOrMultiple';
import { lastDayOf, startOf } from '@vd/domain/placements/bookingDates';
import { getBookingCharge, getFullPrice, getTabDuration } from '@vd/domain/placements/charges';
import { getPropertyTypeCodeWithCase } from '@vd/domain/placements/listingPlace';
import type { PlacementSlot } from '@vd/domain/placements/PlacementSlot';
import type { ApexaAgentTabKey, BookingDuration } from '@vd/domain/placements/placementKeys';
import { useStore } from '@vd/domain/useStore';
import { Loader } from '@vd/kit/Loader';
import { observer } from 'mobx-react-lite';
import { DurationInfoRow } from './DurationInfoRow';

export interface TabContentProps {
  slot: PlacementSlot;
  duration: BookingDuration;
  isReserveAction?: boolean;
  isExtension?: boolean;
  withDuration?: boolean;
  /** Where the slot was offered for a listing: the kind of its place. */
  listingPlace?: ApexaAgentTabKey;
}

/** When a booking of so many days begins and ends, and what it costs. */
export const TabContent = observer(
  ({ slot, duration, withDuration, listingPlace, ...purchase }: TabContentProps) => {
    const { crest, creditsInfoFetchInfo } = useStore().balanceCredit;
    const { formatMessage } = useLocalize();
    const text = (id: string, values?: Record<string, string | number>) =>
      formatMessage({ id }, values);
    const counted = (id: string, count: number) =>
      text(localeSingularOrMultiple(id, count), { amount: numberWithCommas(count) });

    const days = getTabDuration(duration);
    const start = startOf({ slot, ...purchase });
    const charge = getBookingCharge(slot, duration);
    const balance = crest?.amount ?? 0;
    const { transitName, estateName, propertyName } = slot;
    return (
      <>
        {withDuration && (
          <DurationInfoRow
            icon={Icons.Clock}
            title={text('apexa_agent.booking.tab_duration_title')}
            description={text('apexa_agent.booking.duration', { amount: days })}
          />
        )}
        {listingPlace && (
          <DurationInfoRow
            icon={Icons.Star}
            title={text('listing-rank-modal-details-feature-type')}
            description={text('listing-rank-modal-details-feature-type-value', {
              propertyType: getPropertyTypeCodeWithCase(listingPlace),
              district: transitName || estateName || propertyName || '',
            })}
          />
        )}
        <DurationInfoRow
          icon={Icons.Calendar}
          title={text('apexa_agent.booking.tab_start_date_title')}
          description={text('apexa_agent.booking.date', { date: formatDay(start) })}
        />
        <DurationInfoRow
          icon={Icons.Calendar}
          title={text('apexa_agent.booking.tab_end_date_title')}
          description={text('apexa_agent.booking.date', {
            date: formatDay(lastDayOf(start, duration)),
          })}
        />
        {Config.COUNTRY !== Countries.Sg && (
          <DurationInfoRow
            title={text('apexa_agent.booking.tab_activation_title')}
            subTitle={
              creditsInfoFetchInfo.isLoading ? (
                <Loader size="small" style={{ alignSelf: 'flex-start' }} />
              ) : (
                counted('apexa_agent.booking.tab_activation_sub_title', balance)
              )
            }
            description={
              charge === null
                ? ''
                : counted('apexa_agent.booking_tab_activation_description', charge)
            }
            credits={charge}
            strikethroughCredit={getFullPrice(slot, days)}
            // What is booked is paid: the balance need not reach for it again.
            isInsufficient={
              !withDuration && !creditsInfoFetchInfo.isLoading && (charge ?? 0) > balance
            }
          />
        )}
      </>
    );
  },
);
TabContent.displayName = 'TabContent';
