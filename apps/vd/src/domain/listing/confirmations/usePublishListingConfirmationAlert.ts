import { useLocalize } from '@vd/base/locale/useLocalize';
import { localeSingularOrMultiple } from '@vd/base/utilities/text/localeSingularOrMultiple';
import { useStore } from '@vd/domain/useStore';
import { useConfirmation } from './useConfirmation';

interface Publishing {
  credits: number;
  balance: number;
  onConfirm: () => void;
}

export function usePublishListingConfirmationAlert() {
  const confirm = useConfirmation();
  const { balanceCredit } = useStore();
  const { formatMessage } = useLocalize();
  return {
    show: ({ credits, balance, onConfirm }: Publishing) =>
      confirm({
        title: formatMessage({ id: 'listings.confirm_publish_title' }),
        description: formatMessage(
          { id: localeSingularOrMultiple('listings.confirm_publish_description', credits) },
          { amount: credits },
        ),
        // A balance that could not be read would be 0, or an old one.
        subDescription: balanceCredit.fetchInfo.error
          ? ''
          : formatMessage(
              { id: localeSingularOrMultiple('listings.confirm_publish_sub_description', balance) },
              { balance },
            ),
        onConfirm,
      }),
  };
}
