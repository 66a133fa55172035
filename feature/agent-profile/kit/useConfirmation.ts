import { showDialog } from '@platform/dialogs';
import { useAgentsTranslation } from '../useAgentsTranslation';

/** Asks before something is lost. */
export function useConfirmation() {
  const translate = useAgentsTranslation();
  return (title: string, action: string, onConfirm: () => void) =>
    showDialog({
      title,
      isCancelable: true,
      buttons: [
        { text: translate('cancel'), style: 'cancel' },
        { text: action, style: 'destructive', onPress: onConfirm },
      ],
    });
}
