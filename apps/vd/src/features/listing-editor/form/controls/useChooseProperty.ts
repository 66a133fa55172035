import { useStore } from '@vd/shell/hooks';
import { useOutcomes } from '@vd/shell/hooks/useOutcomes';
import { Keyboard } from 'react-native';
import type { ListingDocument } from '../../document/ListingDocument';
import { editListingOf } from '../../stores/editListingOf';
import type { LocationSuggestion } from '../../stores/LocationScreen';
import { recordsOf, storedValue } from '../recordsOf';

/** Gives the listing its property: one that was found, or one that the agent describes. */
export function useChooseProperty(onChosen: () => void) {
  const editor = editListingOf(useStore());
  const { locationScreen } = editor;
  const { tellFailure } = useOutcomes();

  const take = (listing: ListingDocument, isDescribed: boolean) => {
    editor.listing = listing;
    locationScreen.isCreatingTemporaryLocation = isDescribed;
    locationScreen.isSearchHintDisplayed = false;
    locationScreen.hasUnsavedData = true;
    for (const record of recordsOf(editor)) record.value = storedValue(editor, record);
    // They were of the fields for another place.
    locationScreen.errors = {};
    onChosen();
    void editor.show();
  };

  return {
    choose({ objectId }: LocationSuggestion) {
      Keyboard.dismiss();
      locationScreen.createListing(
        editor.listing,
        objectId,
        (listing) => take(listing, false),
        () => tellFailure(),
      );
    },

    describe(name: string) {
      Keyboard.dismiss();
      const { property: _, location: __, ...listing } = editor.listing;
      locationScreen.propertyAddresses = [];
      take({ ...listing, property: { id: null, name } }, true);
    },
  };
}
