import { useAlertDialog } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';

/** Stands in for what a button leads to while it is still to come. */
export function useNotBuilt() {
  const { show } = useAlertDialog();
  const { formatMessage } = useLocalize();
  return () =>
    show({
      title: formatMessage({ id: 'navigation.not_built.title' }),
      description: formatMessage({ id: 'navigation.not_built.description' }),
      buttons: [{ text: formatMessage({ id: 'common.ok' }) }],
    });
}
