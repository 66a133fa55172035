import { useLeaveGuard } from '@core/questions';
import { useLocalize } from '@vd/base/locale/useLocalize';

/** Asks before the screen is left with changes that nobody has saved. Returns how to leave it once they are. */
export function useConfirmedLeave(hasChanges: boolean) {
  const { formatMessage } = useLocalize();
  return useLeaveGuard(hasChanges, {
    text: formatMessage({ id: 'edit_listing.lost_your_changes' }),
    answer: formatMessage({ id: 'common.confirm' }),
  });
}
