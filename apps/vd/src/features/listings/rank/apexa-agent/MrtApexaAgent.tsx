import { useLocalize } from '@vd/base/locale/useLocalize';
import { crestText } from '@vd/base/utilities/text/crestText';
import { useAdProductStyles } from '@vd/domain/listing/products/styles';
import { calculateBookingStartDateFormatted } from '@vd/domain/placements/bookingDates';
import { ApexaAgentTabKeys, type RankApexaAgentType } from '@vd/domain/placements/placementKeys';
import { MRTStationLogo } from '@vd/kit/artwork/places/MRTStationLogo';
import { injectViewId } from '@vd/kit/injectViewId';
import { Text } from '@vd/kit/text/Text';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { ACTIONS } from '../ACTIONS';
import { RankActionView, type RankedListing } from '../RankActionView';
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
  const { formatMessage } = useLocalize();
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
        date: calculateBookingStartDateFormatted(),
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
        { mrtName: transitName, axCredit: crestText(charge, formatMessage) },
      )}
      onPress={handleConfirmDurationPress}
    >
      <MrtSlotCarousel mrtdata={axData} onIndexChange={setIndex} />
    </RankActionView>
  );
}

interface MrtSlotCarouselProps {
  mrtdata: MrtSlotItem[];
  /** Another station is in view. */
  onIndexChange: (index: number) => void;
}

/** The stations near a listing, one on each page. */
function MrtSlotCarousel({ mrtdata, onIndexChange }: MrtSlotCarouselProps) {
  const { formatMessage } = useLocalize();
  const { mrtSlotCarousel: styles } = useAdProductStyles();
  const [width, setWidth] = useState(0);
  return (
    <ScrollView
      horizontal
      pagingEnabled
      {...injectViewId('mrt-slots')}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={100}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onScroll={({ nativeEvent }) =>
        width > 0 && onIndexChange(Math.round(nativeEvent.contentOffset.x / width))
      }
    >
      {mrtdata.map(({ objectId, transitName, creditToBeCharged: amount }) => (
        <View key={objectId} style={[styles.station, { width }]}>
          <MRTStationLogo />
          <View style={styles.texts}>
            <Text type={Text.types.BodyBold2}>{transitName}</Text>
            <Text type={Text.types.BodyRegular3}>{crestText(amount, formatMessage)}</Text>
          </View>
        </View>
      ))}
    </ScrollView>
  );
}
