import { Config } from '@core/env';
import { Countries } from '@vd/base/constants/markets';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useGlobalSnackbar } from '@vd/base/overlays/overlays';
import type { ListingDocument } from '@vd/domain/reference-data/ListingDocument';
import { useStore } from '@vd/domain/useStore';
import { useCallback } from 'react';
import { recordsOf, storedValue } from '../form/recordsOf';
import { editListingOf } from '../stores/editListingOf';

/** As the agent knows it. */
function nameOf({ titles, property, localizedTitle }: ListingDocument, locale: string) {
  if (Config.COUNTRY !== Countries.Th) return property?.name ?? localizedTitle;
  return (locale === 'en' && titles?.en) || titles?.th || localizedTitle;
}

/** Saves the listing and tells how it went. */
export function useSaveListing() {
  const store = useStore();
  const { listings } = store;
  const editor = editListingOf(store);
  const { formatMessage, locale } = useLocalize();
  const { show } = useGlobalSnackbar();

  /** Rejects when the listing was not saved; the agent knows why by then. */
  const save = useCallback(
    (onInvalid?: () => void, keepLoader = false, afterSuccess?: () => void) =>
      new Promise<void>((resolve, reject) => {
        if (editor.isSaving()) return reject();
        const listing = nameOf(editor.listing, locale) ?? '';
        const tell = (message: string, action = 'outage.btn.dismiss') =>
          show({ message, actionText: formatMessage({ id: action }) });

        editor.saveListing(
          () => {
            // The service may have put a value in order.
            for (const record of recordsOf(editor)) record.value = storedValue(editor, record);
            tell(formatMessage({ id: 'edit_listings.saved_successful' }, { listing }), 'common.ok');
            afterSuccess?.();
            setTimeout(() => {
              listings.fetchInfo.isUpdate = true;
              resolve();
            });
          },
          (reason) => {
            const text = reason?.includes('Duplicate listing detected')
              ? formatMessage({ id: 'common.error.duplicate_listing' })
              : reason;
            tell(text || formatMessage({ id: 'common.unexpected_error' }));
            reject(reason);
          },
          () => {
            tell(formatMessage({ id: 'edit_listing.fix_errors' }));
            onInvalid?.();
            reject();
          },
          keepLoader,
        );
      }),
    [editor, listings, locale, formatMessage, show],
  );
  return { save };
}
