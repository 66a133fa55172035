import { useLocalize } from '@vd/base/locale/useLocalize';
import { useGlobalSnackbar } from '@vd/base/overlays/overlays';

/** Tells the agent how something went. */
export function useOutcomes() {
  const { show } = useGlobalSnackbar();
  const { formatMessage } = useLocalize();
  return {
    /** The agent can close it. */
    tell: (message: string, duration?: number) =>
      show({ message, actionText: formatMessage({ id: 'outage.btn.dismiss' }), duration }),
    /** In the words of the service, if it gave any. */
    tellFailure: (message?: string, otherwise = 'common.unexpected_error') =>
      show({
        message: message || formatMessage({ id: otherwise }),
        actionText: formatMessage({ id: 'outage.btn.dismiss' }),
      }),
  };
}
