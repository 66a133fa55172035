import { ApexaAgentTabKeys, type RankApexaAgentType } from '@vd/features/apexa-agent/placementKeys';
import { calculateBookingStartDateFormatted } from '@vd/features/apexa-agent/slots/bookingDates';
import { useLocalize } from '@vd/shell/locale';
import { creditText } from '@vd/shell/utilities/text';
import { useState } from 'react';
import { ACTIONS } from '../ACTIONS';
import { RankActionView, type RankedListing } from '../RankActionView';
import { MrtSlotCarousel } from './MrtSlotCarousel';
import type { MrtSlotItem } from './usePlacements';
import { useSlotBooking } from './useSlotBooking';

interface MrtApexaAgentProps extends RankedListing {
  axData: MrtSlotItem[];
  /** Of the place where the listing is. */
  typeCode: RankApexaAgentType;
}

/** Offers to be the agent of a station near the listing. */
export function MrtApexaAgent({
  axData: offered,
  typeCode,
  onBackPress,
  ...ranked
}: MrtApexaAgentProps) {
  const { formatMessage, locale } = useLocalize();
  // As the agent saw them. A booking takes the credits for the others while the sheet closes.
  const [axData] = useState(offered);
  const { book, confirm } = useSlotBooking(typeCode, onBackPress);
  const [index, setIndex] = useState(0);
  const station = axData[index] ?? axData[0];
  if (!station) return null;
  const { creditToBeCharged: charge, objectId, startDate, axTypeLabel, transitName } = station;

  const handleMrtBookSlot = () =>
    book({
      slot: station,
      charge,
      startDate,
      tabKey: ApexaAgentTabKeys.Mrt,
      slotsKey: axTypeLabel,
      placeId: objectId,
    });

  const handleConfirmDurationPress = () =>
    confirm(
      {
        id: 'apexa_agent.booking.confirm_booking_alert_description',
        amount: charge,
        date: calculateBookingStartDateFormatted(locale),
        axTypeLabel: ApexaAgentTabKeys.Mrt,
      },
      handleMrtBookSlot,
    );

  return (
    <RankActionView
      {...ranked}
      action={ACTIONS.MRT_AX}
      buttonTitle={formatMessage(
        { id: 'listing-rank-modal-action-button-text-mrt-apexa-agent' },
        { mrtName: transitName, axCredit: creditText(charge, formatMessage) },
      )}
      onPress={handleConfirmDurationPress}
    >
      <MrtSlotCarousel mrtdata={axData} onIndexChange={setIndex} />
    </RankActionView>
  );
}
