import { AgentScope } from '@core/lifecycle';
import {
  ApexaAgentTabKeys,
  BookingDuration,
  RankApexaAgentType,
} from '@vd/features/apexa-agent/placementKeys';
import { useOutcomes } from '@vd/features/listings/card/actions/useOutcomes';
import { boldMarkup, Text } from '@vd/kit/text';
import { APEXA_AGENT_BOOKING_CONFIRM } from '@vd/shell/constants/routes';
import { useAlertDialog, useFeatureStores } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { NavigationService } from '@vd/shell/navigation/NavigationService';
import { useTheme } from '@vd/shell/theme';
import { localeSingularOrMultiple } from '@vd/shell/utilities/text';
import { useRef } from 'react';
import { useLackOfCredits } from '../../useLackOfCredits';
import type { PlacementSlot } from './ApexaAgentStore';

interface SlotBooking {
  slot: PlacementSlot;
  /** In Crest credits, for 30 days. */
  charge: number;
  startDate: Date;
  tabKey: string;
  /** Under which the store reads the slots of the place again. */
  slotsKey: string;
  placeId: string;
  onBooked?: () => void;
}

interface Confirmation {
  /** Singular or plural, with the amount, the date and the kind of slot. */
  id: string;
  amount: number;
  date: string;
  axTypeLabel: string;
}

type Operation = (onSuccess: () => void, onFailure: (reason?: string) => void) => Promise<void>;

/** What came of an operation of the store. While the product is withdrawn it tells of nothing. */
async function run(operation: Operation) {
  let outcome: { isDone: boolean; reason?: string } = { isDone: false };
  await operation(
    () => {
      outcome = { isDone: true };
    },
    (reason) => {
      outcome = { isDone: false, reason };
    },
  );
  return outcome;
}

/** Books a placement for 30 days from the rank of a listing, and shows the booking. */
export function useSlotBooking(typeCode: string, onBackPress: () => void) {
  const { apexaAgent, appState, balanceCredit } = useFeatureStores();
  const { apexaAgentBooking, autoRepost } = useTheme();
  const { formatMessage } = useLocalize();
  const { tellFailure } = useOutcomes();
  const alertDialog = useAlertDialog();
  const tellLackOfCredits = useLackOfCredits();
  const isRunning = useRef(false);

  const showBooking = (data: PlacementSlot) =>
    NavigationService.navigate(APEXA_AGENT_BOOKING_CONFIRM, {
      data,
      tabKey:
        typeCode === RankApexaAgentType.Condo ? ApexaAgentTabKeys.Condo : ApexaAgentTabKeys.Hdb,
      durationTabKey: BookingDuration.ThirtyDays,
      isReserveAction: false,
      fromListingRankModal: true,
    });

  return {
    confirm({ id, amount, date, axTypeLabel }: Confirmation, onConfirm: () => void) {
      const { crest } = balanceCredit;
      if (crest && amount > crest.amount) {
        tellLackOfCredits('insufficient_crest_credits');
        onBackPress();
        return;
      }
      alertDialog.show({
        title: formatMessage({ id: 'apexa_agent.booking.confirm_booking_alert_title' }),
        description: () => (
          <Text
            id="alert-description"
            type={Text.types.ParaRegular1}
            isParsedText
            parsedTextProps={{ parse: [boldMarkup(autoRepost.alertBoldText)] }}
          >
            {formatMessage(
              { id: localeSingularOrMultiple(id, amount) },
              { amount, date, axTypeLabel },
            )}
          </Text>
        ),
        buttons: [
          {
            text: formatMessage({ id: 'common.cancel' }),
            textStyle: apexaAgentBooking.cancelTitle,
          },
          { text: formatMessage({ id: 'common.confirm' }), onPress: onConfirm },
        ],
        configs: { buttons: { isNotUppercase: true } },
      });
    },

    async book({ slot, charge, startDate, tabKey, slotsKey, placeId, onBooked }: SlotBooking) {
      if (!apexaAgent || isRunning.current) return;
      isRunning.current = true;
      const isSameAgent = AgentScope.watch();
      appState.isLoading = true;
      const booking = { slot, duration: 30, bookingCharge: charge, startDate, tabKey };
      const booked = await run((...answers) => apexaAgent.bookSlot(booking, ...answers));
      if (booked.isDone && isSameAgent()) {
        onBooked?.();
        balanceCredit.fetchCreditInfo();
      }
      const updated = booked.isDone
        ? await run((...answers) =>
            apexaAgent.updateSlotData({ slotData: slot, tabKey }, ...answers),
          )
        : booked;
      isRunning.current = false;
      if (!isSameAgent()) return;
      appState.isLoading = false;
      onBackPress();
      // Also after a failure, whose answer may have got lost: a slot that is paid is not offered again.
      apexaAgent.fetchListingSlots(slotsKey, [placeId]);
      if (!updated.isDone) tellFailure(booked.reason);
      if (!booked.isDone) return;
      // Without an entry of its own, the screen shows the slot as it was offered.
      showBooking((updated.isDone && apexaAgent.listingDataByProperty[placeId]) || slot);
    },
  };
}
