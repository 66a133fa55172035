import { Icons } from '@vd/base/constants/Icons';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { crestText } from '@vd/base/utilities/text/crestText';
import { useAnalytics } from '@vd/domain/analytics/useAnalytics';
import type { ManagedListing } from '@vd/domain/listing/ManagedListing';
import { LISTING_RANK_CREDIT_CONSUMED } from '@vd/domain/listing/products/events';
import { apexaAgentOf } from '@vd/domain/placements/apexaAgentOf';
import {
  calculateBookingStartDate,
  calculateBookingStartDateFormatted,
} from '@vd/domain/placements/bookingDates';
import {
  getListingType,
  getPropertyId,
  getPropertyTypeCodeWithCase,
} from '@vd/domain/placements/listingPlace';
import type { PlacementSlot } from '@vd/domain/placements/PlacementSlot';
import { NewLaunchesKey, RankApexaAgentType } from '@vd/domain/placements/placementKeys';
import { useStore } from '@vd/domain/useStore';
import { observer } from 'mobx-react-lite';
import { ACTIONS } from '../ACTIONS';
import { DetailItem } from '../DetailItem';
import { RankActionView, type RankedListing } from '../RankActionView';
import { useSlotBooking } from './useSlotBooking';

interface ApexaAgentRankModalProps extends RankedListing {
  item: ManagedListing;
  /** A condominium or an estate. */
  typeCode: RankApexaAgentType;
  /** The slot on the place of the listing. */
  axData: PlacementSlot;
  /** In Crest credits, for 30 days. */
  creditToBeCharged: number;
}

/** Offers to be the agent of the place where the listing is, which shows the listing first. */
export const ApexaAgentRankModal = observer(
  ({
    item,
    typeCode,
    axData,
    creditToBeCharged,
    onBackPress,
    ...ranked
  }: ApexaAgentRankModalProps) => {
    const apexaAgent = apexaAgentOf(useStore());
    const { listingRankAnalytics } = useAnalytics();
    const { formatMessage } = useLocalize();
    const { book, confirm } = useSlotBooking(typeCode, onBackPress);
    const { rank, total } = ranked.rankData;
    const isNewLaunch = !!axData.completionYear;
    const tabKey = isNewLaunch ? RankApexaAgentType.NewLaunch : typeCode;
    const sectionKey = isNewLaunch ? NewLaunchesKey.NewLaunchCondo : '';
    const date = calculateBookingStartDateFormatted();
    const price = crestText(creditToBeCharged, formatMessage);

    const handleBookSlot = () => {
      listingRankAnalytics.sendAnalytics(LISTING_RANK_CREDIT_CONSUMED, {
        listing_id: item.id,
        listing_rank: rank,
        total_rank: total,
        credit_type: 'Crest Credit',
        credit_product: ACTIONS.APEXA_AGENT,
        credit_cost: creditToBeCharged,
      });
      book({
        slot: axData,
        charge: creditToBeCharged,
        startDate: calculateBookingStartDate(),
        tabKey,
        sectionKey,
        slotsKey: tabKey,
        placeId: getPropertyId(typeCode, item),
        onBooked: () =>
          apexaAgent.changeListingPriority({
            tabKey: getListingType(item),
            slotData: axData,
            listingId: item.id,
            parentTabKey: tabKey,
            sectionKey,
          }),
      });
    };

    const handleConfirmDurationPress = () =>
      confirm(
        {
          id: 'apexa_agent.booking.confirm_booking_rank_alert_description',
          amount: creditToBeCharged,
          date,
          axTypeLabel: `${getPropertyTypeCodeWithCase(typeCode)}${isNewLaunch ? ' New Launch' : ''}`,
        },
        handleBookSlot,
      );

    return (
      <RankActionView
        {...ranked}
        action={ACTIONS.APEXA_AGENT}
        buttonTitle={formatMessage(
          { id: 'listing-rank-modal-action-button-text-mrt-apexa-agent' },
          { mrtName: ranked.propertyName, axCredit: price },
        )}
        onPress={handleConfirmDurationPress}
      >
        <DetailItem
          automationId="listing-rank-crest-credits"
          icon={Icons.Price}
          isCrest
          title={formatMessage({ id: 'apexa_agent.booking.tab_activation_title' })}
          value={price}
        />
      </RankActionView>
    );
  },
);
ApexaAgentRankModal.displayName = 'ApexaAgentRankModal';
