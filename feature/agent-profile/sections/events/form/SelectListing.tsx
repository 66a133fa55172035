/*
 * Lists the active listings of the agent page by page and stores the pressed one in the event
 * form. The result travels through eventListingAtom instead of navigation parameters, so the form
 * screen sees it as soon as it is set.
 */
import { ListingPages, useListingPages } from '@feature/agent-profile/kit/listings/ListingPages';
import { ListingSummary } from '@feature/agent-profile/kit/listings/ListingSummary';
import { useSetAtom } from 'jotai';
import { Pressable, StyleSheet } from 'react-native';
import { EditScreenWrapper } from '../../../kit/edit-screen/EditScreenWrapper';
import { useAgentsTranslation } from '../../../useAgentsTranslation';
import { useProfileNavigation } from '../../../useProfileNavigation';
import { getAllActiveListingsActionAtom } from '../eventAtoms';
import { eventListingAtom } from './eventFormAtoms';

/** Chooses the listing that an open house shows. */
export function SelectListing() {
  const translate = useAgentsTranslation();
  const navigation = useProfileNavigation();
  const choose = useSetAtom(eventListingAtom);
  // The hook gets the setter of the action atom as its loader, and the text to use when loading
  // fails.
  const pages = useListingPages(
    useSetAtom(getAllActiveListingsActionAtom),
    translate('select_listing_error'),
  );
  return (
    <EditScreenWrapper header={{ title: translate('select_listing') }} isContentScrollable={false}>
      <ListingPages
        pages={pages}
        renderListing={(listing) => (
          <Pressable
            accessibilityRole="button"
            testID={`listing-${listing.id}`}
            style={styles.line}
            onPress={() => {
              // The whole listing is stored, not just its id, because the form also shows its name
              // and its cover picture.
              choose(listing);
              navigation.goBack();
            }}
          >
            <ListingSummary {...listing} />
          </Pressable>
        )}
      />
    </EditScreenWrapper>
  );
}

const styles = StyleSheet.create({ line: { paddingVertical: 12 } });
