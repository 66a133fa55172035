import { useLocalize } from '@vd/base/locale/useLocalize';
import { localeSingularOrMultiple } from '@vd/base/utilities/text/localeSingularOrMultiple';
import { useConfirmation } from './useConfirmation';

export function useReactivateListingConfirmationAlert() {
  const confirm = useConfirmation();
  const { formatMessage } = useLocalize();
  return {
    show: ({ credits, onConfirm }: { credits: number; onConfirm: () => void }) =>
      confirm({
        title: formatMessage({ id: 'listings.confirm_reactivate_title' }),
        description: formatMessage(
          { id: localeSingularOrMultiple('listings.confirm_reactivate_description', credits) },
          { amount: credits },
        ),
        onConfirm,
      }),
  };
}
