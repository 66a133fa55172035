import { Config } from '@core/env';
import { Text } from '@vd/kit/text';
import { Icons } from '@vd/shell/constants/Icons';
import { Countries } from '@vd/shell/constants/markets';
import { useLocalize } from '@vd/shell/locale';
import { numberWithCommas } from '@vd/shell/utilities/numbers';
import { localeSingularOrMultiple } from '@vd/shell/utilities/text';
import dayjs from 'dayjs';
import { ApexaAgentTabKeys, ApexaAgentTypes } from '../placementKeys';
import { formatDay, getCurrentBooking, getIsSlotActive } from '../slots/bookingDates';
import { CrestCreditInfo } from '../slots/CrestCreditInfo';
import { getFullPrice } from '../slots/charges';
import type { PlacementSlot } from '../slots/PlacementSlot';
import type { SlotPlace } from '../slots/slotKinds';
import { CountRow } from './CountRow';

/** Slots for a kind of client or home, which have no agents and listings of their own. */
const descriptions: Partial<Record<string, string>> = {
  [ApexaAgentTypes.Expat]: 'apexa_agent.expat_slot_description',
  [ApexaAgentTypes.Lux]: 'apexa_agent.luxury_slot_description',
  [ApexaAgentTypes.Land]: 'apexa_agent.landed_slot_description',
};

interface Props extends SlotPlace {
  slot: PlacementSlot;
}

/** What speaks for a slot: what it costs, and who is there already. */
export function SlotFacts({ slot, tabKey }: Props) {
  const { formatMessage, locale } = useLocalize();
  const counted = (id: string, count: number) =>
    formatMessage({ id: localeSingularOrMultiple(id, count) }, { amount: numberWithCommas(count) });
  const { completionYear, slotOpeningDate, bookings } = slot;
  const fullPrice = getFullPrice(slot);
  const description = descriptions[slot.objectId ?? ''];
  const booking = getCurrentBooking(bookings);

  const isSingapore = Config.COUNTRY === Countries.Sg;
  const price = !isSingapore && (
    <>
      <CrestCreditInfo credits={slot.creditCharge?.['30d']} />
      {fullPrice > 0 && (
        <Text type={Text.types.Caption} style={{ textDecorationLine: 'line-through' }}>
          {counted('apexa_agent.crest_credits', fullPrice)}
        </Text>
      )}
    </>
  );
  if (tabKey === ApexaAgentTabKeys.NewLaunches) {
    const isBooked = getIsSlotActive(slot);
    // There, only one that the agent has says more than its name.
    if (isSingapore && !isBooked) return null;
    return (
      <>
        {price}
        {!!completionYear && (
          <Text type={Text.types.BodyRegular3}>
            {formatMessage({ id: 'apexa_agent.completion_year' }, { year: completionYear })}
          </Text>
        )}
        {!!slotOpeningDate && !isBooked && (
          <Text type={Text.types.BodyBold3}>
            {formatMessage(
              { id: 'apexa_agent.availability_date' },
              { date: dayjs(slotOpeningDate).format("D MMM 'YY h:mm a") },
            )}
          </Text>
        )}
      </>
    );
  }
  if (description) {
    return (
      <>
        {price}
        <Text type={Text.types.BodyRegular3}>{formatMessage({ id: description })}</Text>
      </>
    );
  }
  if (slot.isExtensible && booking) {
    return (
      <>
        {price}
        <CountRow icon={Icons.Training}>
          {formatMessage({ id: 'apexa_agent.extension_available' })}
        </CountRow>
        <CountRow icon={Icons.Calendar}>{formatDay(booking.endDate, locale)}</CountRow>
      </>
    );
  }
  const { noOfActiveAgents, noOfActiveListings } = slot;
  return (
    <>
      {price}
      {noOfActiveAgents !== undefined && (
        <CountRow icon={Icons.Training}>
          {counted('apexa_agent.active_agents', noOfActiveAgents)}
        </CountRow>
      )}
      {noOfActiveListings !== undefined && (
        <CountRow icon={Icons.Listings}>
          {counted('apexa_agent.active_listings', noOfActiveListings)}
        </CountRow>
      )}
    </>
  );
}
