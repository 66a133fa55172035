import { useGlobalSnackbar } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';

/** Says what went wrong: in the words of the service where it has some. */
export function useFailureMessage() {
  const snackbar = useGlobalSnackbar();
  const { formatMessage } = useLocalize();
  return (message?: string | null, key = 'common.unexpected_error') =>
    snackbar.show({
      message: message || formatMessage({ id: key }),
      actionText: formatMessage({ id: 'outage.btn.dismiss' }),
    });
}
