import { NOOP } from '@vd/base/constants/defaults';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useGlobalSnackbar } from '@vd/base/overlays/overlays';

/** Tells an agent who has too few credits; ad credits, unless another text is given. */
export function useLackOfCredits() {
  const snackbar = useGlobalSnackbar();
  const { formatMessage } = useLocalize();
  return (id = 'ad_product_.get.unavailable.credit') =>
    snackbar.show({
      message: formatMessage({ id }),
      actionText: formatMessage({ id: 'common.ok' }),
      onActionPress: NOOP,
    });
}
