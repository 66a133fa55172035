import { useQuestion } from '@core/questions';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useStore } from '@vd/domain/useStore';
import { useCallback } from 'react';
import { Keyboard } from 'react-native';
import { openListings } from '../navigation/openOverTabs';
import { editListingOf } from '../stores/editListingOf';
import { forgetChanges } from './forgetChanges';

/** Leaves the editor for the listings. A listing that is not there yet would be lost. */
export function useConfirmDismiss() {
  const store = useStore();
  const { listingManagementWebview } = store;
  const editor = editListingOf(store);
  const { formatMessage } = useLocalize();
  const ask = useQuestion();

  const dismiss = useCallback(async () => {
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
    const isNew = Object.keys(editor.originalListing).length === 0;
    if (isNew && editor.hasUnsavedData) {
      const isLeaving = await ask({
        title: formatMessage({ id: 'edit_listings.cancel_dialog_title' }),
        text: formatMessage({ id: 'edit_listings.cancel_dialog_description' }),
        answer: formatMessage({ id: 'common.yes.cancel.it' }),
        refusal: formatMessage({ id: 'common.no.thanks' }),
      });
      if (!isLeaving) return;
      forgetChanges(editor);
    }
    leave();
  }, [editor, listingManagementWebview, formatMessage, ask]);
  return { dismiss };
}
