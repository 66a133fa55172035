import { useStore } from '@vd/domain/useStore';
import { observer } from 'mobx-react-lite';
import { editListingOf } from '../../stores/editListingOf';
import { NoSearchHint, type NoSearchHintProps } from './NoSearchHint';

/** Only iOS has a bar above its keyboard. */
export const LOCATION_FIELD_NATIVE_ID = undefined;

/** Shows once the search has found nothing. */
export const NoSearchResults = observer((props: NoSearchHintProps) => {
  const { isSearchHintDisplayed } = editListingOf(useStore()).locationScreen;
  return isSearchHintDisplayed && <NoSearchHint {...props} />;
});
NoSearchResults.displayName = 'NoSearchResults';
