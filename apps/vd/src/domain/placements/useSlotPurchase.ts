import { formatDay } from '@core/i18n/format';
import { AgentScope } from '@core/lifecycle';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useStore } from '@vd/domain/useStore';
import { apexaAgentOf } from './apexaAgentOf';
import { outcomeOf } from './outcomeOf';
import type { Purchase } from './SlotRequests';

const problems = {
  unclear: 'apexa_agent.booking.unclear',
  unsent: 'common.not_sent',
  active: 'common.already_active',
};

/**
 * Pays for a slot under the global loader. Gives the slot as it is then, or why there is none;
 * nothing when the agent has left meanwhile.
 */
export function useSlotPurchase() {
  const app = useStore();
  const { formatMessage } = useLocalize();
  const apexaAgent = apexaAgentOf(app);
  const { appState, balanceCredit } = app;

  function reasonOf({ reason, problem }: Awaited<ReturnType<typeof outcomeOf>>, isFull: boolean) {
    if (problem && problem !== 'notOpen') return formatMessage({ id: problems[problem] });
    if (problem === 'notOpen' && reason) {
      const date = formatDay(reason);
      return formatMessage({ id: 'apexa_agent.booking.not_open' }, { date });
    }
    return reason || !isFull ? reason : formatMessage({ id: 'apexa_agent.taken' });
  }

  return async (action: 'bookSlot' | 'reserveSlot' | 'extendSlot', purchase: Purchase) => {
    const { slot, tabKey } = purchase;
    if (apexaAgent.paying.has(slot.objectId)) {
      return { isDone: false, slot, reason: formatMessage({ id: 'apexa_agent.booking.waiting' }) };
    }
    const isSameAgent = AgentScope.watch();
    appState.isLoading = true;
    try {
      const paid = await outcomeOf((...told) => apexaAgent[action](purchase, ...told));
      if (!isSameAgent()) return undefined;

      // Also after a failure: another agent may have been faster, or the price has changed.
      balanceCredit.fetchCreditInfo();
      const read = await outcomeOf<typeof slot | null>((...told) =>
        apexaAgent.updateSlotData({ slotData: slot, tabKey }, ...told),
      );
      if (!isSameAgent()) return undefined;
      const isFull = action !== 'extendSlot' && read.result?.noOfAvailableSlots === 0;
      return { isDone: paid.isDone, slot: read.result ?? slot, reason: reasonOf(paid, isFull) };
    } finally {
      appState.isLoading = false;
    }
  };
}
