import type { MediaClass } from '@vd/base/constants/mediaCodes';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useAlertDialog } from '@vd/base/overlays/overlays';
import { useCallback } from 'react';
import { LIMIT_REACHED_0_UPLOADED_TITLE_MAP, LIMIT_REACHED_TITLE_MAP } from './galleryTitles';

/** Says that the listing can hold no more of a class. */
export function useLimitAlert(mediaClass: MediaClass, currentlyUploaded: number) {
  const alertDialog = useAlertDialog();
  const { formatMessage } = useLocalize();
  return useCallback(() => {
    const titles = currentlyUploaded ? LIMIT_REACHED_TITLE_MAP : LIMIT_REACHED_0_UPLOADED_TITLE_MAP;
    alertDialog.show({
      title: formatMessage({ id: titles[mediaClass] }),
      buttons: [{ text: formatMessage({ id: 'common.ok' }) }],
    });
  }, [alertDialog, formatMessage, mediaClass, currentlyUploaded]);
}
