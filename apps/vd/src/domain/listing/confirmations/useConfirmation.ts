import { useLocalize } from '@vd/base/locale/useLocalize';
import type { AlertDialogRequest } from '@vd/base/overlays/alertDialogContext';
import { useAlertDialog } from '@vd/base/overlays/overlays';

interface Confirmation
  extends Pick<AlertDialogRequest, 'title' | 'description' | 'subDescription'> {
  onConfirm: () => void;
  onCancel?: () => void;
}

/** Asks before something that costs credits. */
export function useConfirmation() {
  const alertDialog = useAlertDialog();
  const { formatMessage } = useLocalize();
  return ({ onConfirm, onCancel, ...texts }: Confirmation) =>
    alertDialog.show({
      ...texts,
      buttons: [
        { text: formatMessage({ id: 'common.cancel' }), onPress: onCancel },
        { text: formatMessage({ id: 'common.confirm' }), onPress: onConfirm },
      ],
      configs: { buttons: { isNotUppercase: true } },
    });
}
