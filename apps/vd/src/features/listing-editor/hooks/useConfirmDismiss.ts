import { useLocalize } from '@vd/base/locale/useLocalize';
import { useAlertDialog } from '@vd/base/overlays/overlays';
import { useStore } from '@vd/domain/useStore';
import { useCallback } from 'react';
import { Keyboard } from 'react-native';
import { openListings } from '../navigation/openListings';
import { editListingOf } from '../stores/editListingOf';
import { forgetChanges } from './forgetChanges';

/** Leaves the editor for the listings. A listing that is not there yet would be lost. */
export function useConfirmDismiss() {
  const store = useStore();
  const { listingManagementWebview } = store;
  const editor = editListingOf(store);
  const { formatMessage } = useLocalize();
  const { show } = useAlertDialog();

  const dismiss = useCallback(() => {
    const leave = () => {
      const { id, statusCode } = editor.listing;
      listingManagementWebview.setListingFilters({
        listingId: id === undefined ? undefined : String(id),
        listingStatus: statusCode,
      });
      // The screen asks before unsaved changes go, and empties the editor once it is closed.
      openListings();
    };
    Keyboard.dismiss();
    if (Object.keys(editor.originalListing).length > 0) {
      leave();
      return;
    }
    show({
      title: formatMessage({ id: 'edit_listings.cancel_dialog_title' }),
      description: formatMessage({ id: 'edit_listings.cancel_dialog_description' }),
      buttons: [
        { text: formatMessage({ id: 'common.no.thanks' }) },
        {
          text: formatMessage({ id: 'common.yes.cancel.it' }),
          onPress() {
            forgetChanges(editor);
            leave();
          },
        },
      ],
    });
  }, [editor, listingManagementWebview, formatMessage, show]);
  return { dismiss };
}
