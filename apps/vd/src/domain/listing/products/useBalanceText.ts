import { useLocalize } from '@vd/base/locale/useLocalize';
import { creditText } from '@vd/base/utilities/text/creditText';
import { useStore } from '@vd/domain/useStore';

/** Tells an agent who is about to pay what there is; nothing when that could not be read. */
export function useBalanceText() {
  const { balanceCredit } = useStore();
  const { formatMessage } = useLocalize();
  return (id: string) =>
    balanceCredit.fetchInfo.error
      ? ''
      : formatMessage({ id }, { amount: creditText(balanceCredit.data, formatMessage) });
}
