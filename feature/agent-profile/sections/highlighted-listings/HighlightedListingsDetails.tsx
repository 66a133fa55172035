/*
 * Shows the highlighted listings as cards, or a hint when there are none. The edit button leads to
 * the editor, while the button for all listings calls back to the parent, which knows where that
 * section is.
 */
import { Text } from '@tessel/text';
import { useAtomValue } from 'jotai';
import { ListingCardList } from '../../kit/listings/ListingCardList';
import { openListing } from '../../kit/listings/openListing';
import { PageSection } from '../../kit/PageSection';
import { Screen } from '../../Screen';
import { agentProfileAtom } from '../../state/profileAtoms';
import { useAgentsTranslation } from '../../useAgentsTranslation';
import { useProfileNavigation } from '../../useProfileNavigation';
import { highlightedListingsAtom } from './highlightedListingsAtoms';

interface Props {
  /** Leads to the section with all of the agent's listings. */
  onViewAllListingPress: () => void;
}

/** The listings that the agent wants visitors to see first. */
export function HighlightedListingsDetails({ onViewAllListingPress }: Props) {
  const translate = useAgentsTranslation();
  const navigation = useProfileNavigation();
  // A list that is not there yet looks the same as an empty one.
  const listings = useAtomValue(highlightedListingsAtom) ?? [];
  const isEmpty = listings.length === 0;
  // Only a plain false hides the button. While the profile is missing, or says nothing about it,
  // the listings count as shown.
  const areAllShown = useAtomValue(agentProfileAtom)?.shouldShowActiveListings !== false;
  return (
    <PageSection
      title={translate('highlighted_listings')}
      testID="highlighted-listings"
      editBtnProps={{
        isEmpty,
        onPress: () => navigation.navigate(Screen.EditHighlightedListings),
      }}
      secondaryButton={
        areAllShown
          ? {
              label: translate('view_all_listings'),
              type: 'secondary',
              onPress: onViewAllListingPress,
            }
          : undefined
      }
    >
      {isEmpty ? (
        <Text typography="body/s" color="text/active/secondary">
          {translate('highlighted_listings_empty')}
        </Text>
      ) : (
        <ListingCardList data={listings} onPress={openListing} />
      )}
    </PageSection>
  );
}
