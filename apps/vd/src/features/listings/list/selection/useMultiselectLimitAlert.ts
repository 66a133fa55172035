import { useLocalize } from '@vd/base/locale/useLocalize';
import { useAlertDialog } from '@vd/base/overlays/overlays';
import { useStore } from '@vd/domain/useStore';

/** Says that no more listings can be selected at once. */
export function useMultiselectLimitAlert() {
  const { listings } = useStore();
  const { formatMessage } = useLocalize();
  const alertDialog = useAlertDialog();
  return {
    show: () =>
      alertDialog.show({
        title: formatMessage({ id: 'listings.multiselect_maximum_limit_title' }),
        description: formatMessage(
          { id: 'listings.multiselect_maximum_limit_description' },
          { amount: listings.selected.limit },
        ),
        buttons: [{ text: formatMessage({ id: 'common.ok' }) }],
      }),
  };
}
