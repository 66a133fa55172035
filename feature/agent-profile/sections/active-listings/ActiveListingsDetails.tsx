import { succeededOr } from '@core/result';
import { Button } from '@tessel/button';
import { Text } from '@tessel/text';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { useAtom, useAtomValue, useSetAtom } from 'jotai';
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { PageSection } from '../../kit/PageSection';
import { Screen } from '../../Screen';
import { agentProfileAtom } from '../../state/profileAtoms';
import { useAgentsTranslation } from '../../useAgentsTranslation';
import { useProfileNavigation } from '../../useProfileNavigation';
import { type ActiveListingsFilter, initialFilter } from './ActiveListingsFilter';
import {
  activeListingClustersActionAtom,
  activeListingsActionAtom,
  activeListingsResultAtom,
} from './activeListingsAtoms';
import { ListingCardList } from './cards/ListingCardList';
import { ListingTypeFilter } from './filters/ListingTypeFilter';
import { MarketTypeFilters } from './filters/MarketTypeFilters';
import { RegionChoice } from './filters/RegionChoice';
import { SmallMap, type SmallMapHandle } from './map/SmallMap';
import { homeArea } from './map/visibleArea';
import { openListing } from './openListing';

const stylesOf = oncePerTheme(({ spacing }) =>
  StyleSheet.create({
    chips: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing('x2') },
  }),
);

const noListings = { salelistings: [], rentlistings: [] };

type Props = Pick<ViewProps, 'onLayout'>;

function ActiveListings({ onLayout }: Props) {
  const styles = stylesOf(useTessel());
  const translate = useAgentsTranslation();
  const navigation = useProfileNavigation();
  const [filter, filterListings] = useAtom(activeListingsActionAtom);
  const filterClusters = useSetAtom(activeListingClustersActionAtom);
  const listings = useAtomValue(activeListingsResultAtom);
  const map = useRef<SmallMapHandle>(null);

  const begin = useEffectEvent(() => {
    if (homeArea && filter.sw === initialFilter.sw) filterListings({ ...filter, ...homeArea });
  });
  useEffect(() => begin(), []);

  const openMap = () => navigation.navigate(Screen.ActiveListingMap);
  const change = (changes: Partial<ActiveListingsFilter>) => {
    const next = { ...filter, ...changes };
    filterListings(next);
    map.current?.show(next);
  };
  // The large map may have been left at a place outside the region. The small one follows the filter.
  const changeRegion = (regionCode: string) => {
    const { sw, ne, zoom } = initialFilter;
    const next = { ...filter, sw, ne, zoom, regionCode };
    filterListings(next);
    filterClusters(next);
  };

  const isLoading = listings?.status === 'loading';
  const { salelistings, rentlistings } = succeededOr(listings, noListings);
  const shown = filter.listingType === 'sale' ? salelistings : rentlistings;

  return (
    <PageSection
      title={translate('active_listings')}
      onLayout={onLayout}
      testID="active-listings-details"
      secondaryButton={{
        label: translate('active_listings_open_map'),
        type: 'secondary',
        onPress: openMap,
      }}
    >
      <MarketTypeFilters
        selectedTabId={filter.isCommercial ? 'commercial' : 'residential'}
        onTabChange={(id) => change({ isCommercial: id === 'commercial' })}
      />
      <View style={styles.chips}>
        <ListingTypeFilter
          selectedListingType={filter.listingType}
          onListingTypeChange={(listingType) => change({ listingType })}
          listingTypeCounts={{ sale: salelistings.length, rent: rentlistings.length }}
          isLoading={isLoading}
        />
        <RegionChoice
          regionCode={filter.regionCode}
          onRegionChange={changeRegion}
          isLoading={isLoading}
        />
      </View>
      {listings?.status === 'failure' && (
        <>
          <Text typography="body/s">{translate('something_went_wrong')}</Text>
          <Button type="secondary" onPress={() => change({})}>
            <Button.Text>{translate('retry')}</Button.Text>
          </Button>
        </>
      )}
      {listings?.status === 'success' && shown.length === 0 && (
        <Text typography="body/s" color="text/active/secondary">
          {translate('active_listings_empty')}
        </Text>
      )}
      {(isLoading || shown.length > 0) && (
        <ListingCardList data={shown} isLoading={isLoading} onPress={openListing} />
      )}
      <SmallMap ref={map} onPress={openMap} />
    </PageSection>
  );
}

/** The agent's listings on the portal: as cards, and on a small map that leads to the large one. */
export const ActiveListingsDetails = (props: Props) =>
  useAtomValue(agentProfileAtom)?.shouldShowActiveListings !== false && (
    <ActiveListings {...props} />
  );
