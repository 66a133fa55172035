import { useStore } from '@vd/domain/useStore';
import { observer } from 'mobx-react-lite';
import { InputAccessoryView } from 'react-native';
import { editListingOf } from '../../stores/editListingOf';
import { NoSearchHint, type NoSearchHintProps } from './NoSearchHint';

/** By which the search field knows the bar above its keyboard. */
export const LOCATION_FIELD_NATIVE_ID = 'location-field';

/**
 * Shows above the keyboard once the search has found nothing. The bar is there before: the field takes
 * none while it is written in.
 */
export const NoSearchResults = observer((props: NoSearchHintProps) => {
  const { isSearchHintDisplayed } = editListingOf(useStore()).locationScreen;
  return (
    <InputAccessoryView nativeID={LOCATION_FIELD_NATIVE_ID}>
      {isSearchHintDisplayed && <NoSearchHint {...props} />}
    </InputAccessoryView>
  );
});
NoSearchResults.displayName = 'NoSearchResults';
