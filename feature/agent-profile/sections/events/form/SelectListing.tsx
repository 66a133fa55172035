import { useSetAtom } from 'jotai';
import { Pressable, StyleSheet } from 'react-native';
import { EditScreenWrapper } from '../../../kit/edit-screen/EditScreenWrapper';
import { useAgentsTranslation } from '../../../useAgentsTranslation';
import { useProfileNavigation } from '../../../useProfileNavigation';
import { ListingPages, useListingPages } from '../../highlighted-listings/ListingPages';
import { ListingSummary } from '../../highlighted-listings/ListingSummary';
import { getAllActiveListingsActionAtom } from '../data/eventAtoms';
import { eventListingAtom } from './eventFormAtoms';

/** Chooses the listing that an open house shows. */
export function SelectListing() {
  const translate = useAgentsTranslation();
  const navigation = useProfileNavigation();
  const choose = useSetAtom(eventListingAtom);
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
