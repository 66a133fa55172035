import { lazyScreen } from '@core/navigation';
import { Placeholder } from '@tessel/placeholder';
import { useConditionalNavigationToCreateListing } from '@vd/features/listings/creation/useConditionalNavigationToCreateListing';
import { Button } from '@vd/kit/button';
import { IconDeskora } from '@vd/kit/icon-font';
import { Text } from '@vd/kit/text';
import { Touchable } from '@vd/kit/touchable';
import { Icons } from '@vd/shell/constants/Icons';
import { LIST } from '@vd/shell/constants/routes';
import { UI } from '@vd/shell/links';
import { useLocalize } from '@vd/shell/locale';
import { NavigationService } from '@vd/shell/navigation/NavigationService';
import { useTheme } from '@vd/shell/theme';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { WidgetLink } from '../../WidgetLink';
import { WidgetSection } from '../../WidgetSection';
import type { CountItem } from '../ItemList';
import type { FilterOption } from './ListingFilterModal';
import { ListingPreviewCard } from './ListingPreviewCard';
import { ListingSummaryCard } from './ListingSummaryCard';
import { ListingTypeFilters, statusCodes } from './ListingTypeFilters';
import { SeeAllCard } from './SeeAllCard';
import { useListingManagementPreview } from './useListingManagementPreview';

export interface SummaryData {
  counts: CountItem[];
  filterOptions: FilterOption[];
  /** Leads to how the listings perform. */
  performanceCta: { title?: string; cta?: string };
}

const ListingFilterModal = lazyScreen(
  async () => (await import('./ListingFilterModal')).ListingFilterModal,
);

interface Props {
  id?: string;
  data: Partial<SummaryData>;
}

const openList = (query: object) =>
  NavigationService.navigate(LIST, {
    // A second press with the same filter is a new question.
    queryParams: { ...query, queryInitTime: Date.now() },
  });

/** The agent's listings at a glance: how many there are of each kind, or the newest of a group. */
export const MyListingsSummary = observer(({ id, data }: Props) => {
  const { counts = [], filterOptions = [], performanceCta } = data;
  const { listingStyle } = useTheme();
  const { formatMessage } = useLocalize();
  const { navigateToCreateListing } = useConditionalNavigationToCreateListing();
  const [group, setGroup] = useState<ListingTypeFilters>(ListingTypeFilters.ActiveListings);
  /** Not known before the first time. */
  const [isChoosing, setChoosing] = useState<boolean>();
  const numbers = filterOptions.map(({ value }) => value).join();
  const { listings, isLoading } = useListingManagementPreview(group, numbers);
  const status_code = statusCodes[group];

  return (
    <WidgetSection
      id={id}
      icon={Icons.Listings}
      title={formatMessage({ id: 'home.my_listings' })}
      action={
        <Button
          id="home-create-listing"
          type={Button.types.Bordered}
          icon={{ name: Icons.Plus }}
          title={{ name: formatMessage({ id: 'home.create_listing' }) }}
          onPress={navigateToCreateListing}
        />
      }
    >
      <Touchable
        id="listing-summary-filter"
        style={listingStyle.filter}
        onPress={() => setChoosing(true)}
      >
        <Text type={Text.types.BodyRegular2}>{formatMessage({ id: group })}</Text>
        <IconDeskora name={Icons.ChevronDown} style={listingStyle.filterIcon} />
      </Touchable>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={listingStyle.cards}
      >
        {!status_code &&
          counts.map((item) => (
            <ListingSummaryCard key={item.cta ?? item.name} item={item} onPress={openList} />
          ))}
        {isLoading ? (
          <Placeholder borderRadius="large" style={listingStyle.cardPlaceholder} />
        ) : (
          listings.map((listing) => (
            <ListingPreviewCard
              key={listing.id}
              listing={listing}
              onPress={() => openList({ status_code, listingId: listing.id })}
            />
          ))
        )}
        {status_code && !isLoading && <SeeAllCard onPress={() => openList({ status_code })} />}
      </ScrollView>
      {performanceCta && (
        <View style={listingStyle.footer}>
          <WidgetLink
            id="listing-summary-performance"
            label={performanceCta.title}
            onPress={() => UI.openCTA(performanceCta.cta ?? '', performanceCta.title)}
          />
        </View>
      )}
      {isChoosing !== undefined && (
        <ListingFilterModal
          isVisible={isChoosing}
          title={formatMessage({ id: 'home.my_listings' })}
          filterOptions={filterOptions}
          selectedCta={group}
          onSelect={setGroup}
          onClose={() => setChoosing(false)}
        />
      )}
    </WidgetSection>
  );
});
