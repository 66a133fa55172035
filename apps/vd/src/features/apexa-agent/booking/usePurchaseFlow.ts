import { useNavigation } from '@react-navigation/native';
import { useOutcomes } from '@vd/base/hooks/useOutcomes';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { APEXA_AGENT_ACCOUNT_MANAGER } from '@vd/base/navigation/routes';
import { numberWithCommas } from '@vd/base/utilities/numbers';
import { localeSingularOrMultiple } from '@vd/base/utilities/text/localeSingularOrMultiple';
import { getBookingCharge, getTabDuration } from '@vd/domain/placements/charges';
import type { PlacementSlot } from '@vd/domain/placements/PlacementSlot';
import type { BookingDuration } from '@vd/domain/placements/placementKeys';
import type { SlotPlace } from '@vd/domain/placements/slotKinds';
import { useSlotAlert } from '@vd/domain/placements/useSlotAlert';
import { useSlotPurchase } from '@vd/domain/placements/useSlotPurchase';
import { useStore } from '@vd/domain/useStore';

interface Order extends SlotPlace {
  slot: PlacementSlot;
  duration: BookingDuration;
  startDate: Date;
  title: string;
  /** What the agent agrees to, by the price. */
  textsFor: (amount: number) => string[];
  onPaid: (slot: PlacementSlot) => void;
}

/**
 * Asks the agent, and pays: the road to a booking, a reservation and an extension. Its screen shows
 * the slot it was opened with.
 */
export function usePurchaseFlow(action: Parameters<ReturnType<typeof useSlotPurchase>>[0]) {
  const { appState, balanceCredit } = useStore();
  const navigation = useNavigation();
  const { formatMessage } = useLocalize();
  const { tellFailure } = useOutcomes();
  const ask = useSlotAlert();
  const buy = useSlotPurchase();

  const isTooMuch = (charge: number) => {
    const { crest } = balanceCredit;
    return !!crest && charge > crest.amount;
  };

  return async ({ duration, title, textsFor, onPaid, ...order }: Order) => {
    const bookingCharge = getBookingCharge(order.slot, duration);
    if (bookingCharge === null) return tellFailure();
    if (isTooMuch(bookingCharge)) {
      // The agent may have bought credits since this screen opened.
      appState.isLoading = true;
      await balanceCredit.fetchCreditInfo();
      appState.isLoading = false;
      if (!navigation.isFocused()) return;
    }
    if (isTooMuch(bookingCharge)) {
      return navigation.navigate(APEXA_AGENT_ACCOUNT_MANAGER, {
        // In Singapore, no screen has named the price yet.
        contactTitle: formatMessage(
          { id: localeSingularOrMultiple('apexa_agent.booking.lack', bookingCharge) },
          {
            amount: numberWithCommas(bookingCharge),
            balance: numberWithCommas(balanceCredit.crest?.amount ?? 0),
          },
        ),
      });
    }
    const pay = async () => {
      const purchase = { ...order, duration: getTabDuration(duration), bookingCharge };
      const bought = await buy(action, purchase);
      if (!bought) return;
      // Also after a failure: the price may be another one by now.
      navigation.setParams({ data: bought.slot });
      if (bought.isDone) onPaid(bought.slot);
      else tellFailure(bought.reason);
    };
    ask({ title, texts: textsFor(bookingCharge), onConfirm: pay });
  };
}
