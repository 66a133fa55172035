import { succeededOr } from '@core/result';
import { type MapHandle, MapView } from '@platform/map';
import { Button } from '@tessel/button';
import { Text } from '@tessel/text';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { useAtom, useAtomValue } from 'jotai';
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
  activeListingClustersResultAtom,
  activeListingsActionAtom,
  activeListingsResultAtom,
} from './activeListingsAtoms';
import { ListingCardList } from './cards/ListingCardList';
import { ListingTypeFilter } from './filters/ListingTypeFilter';
import { MarketTypeFilters } from './filters/MarketTypeFilters';
import { RegionChoice } from './filters/RegionChoice';
import { ListingMarker } from './map/ListingMarker';
import { homeArea, regionOf, visibleArea } from './map/visibleArea';
import { openListing } from './openListing';

const stylesOf = oncePerTheme(({ spacing, borderRadius }) =>
  StyleSheet.create({
    chips: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing('x2') },
    map: { height: 200, borderRadius: borderRadius('medium'), overflow: 'hidden' },
  }),
);

const noListings = { salelistings: [], rentlistings: [] };

/** The agent's listings on the portal: as cards, and on a small map that leads to the large one. */
export function ActiveListingsDetails({ onLayout }: Pick<ViewProps, 'onLayout'>) {
  const styles = stylesOf(useTessel());
  const translate = useAgentsTranslation();
  const navigation = useProfileNavigation();
  const isShown = useAtomValue(agentProfileAtom)?.shouldShowActiveListings !== false;
  const [filter, filterListings] = useAtom(activeListingsActionAtom);
  const [clusterFilter, filterClusters] = useAtom(activeListingClustersActionAtom);
  const listings = useAtomValue(activeListingsResultAtom);
  const clusters = useAtomValue(activeListingClustersResultAtom);
  const map = useRef<MapHandle>(null);

  const begin = useEffectEvent(() => {
    if (homeArea && filter.sw === initialFilter.sw) filterListings({ ...filter, ...homeArea });
  });
  useEffect(() => begin(), []);
  if (!isShown) return null;

  const showOnMap = async (changes: Partial<ActiveListingsFilter> = {}) => {
    const area = map.current ? await visibleArea(map.current) : {};
    filterClusters({ ...clusterFilter, ...area, ...changes });
  };
  const change = (changes: Partial<ActiveListingsFilter>) => {
    filterListings({ ...filter, ...changes });
    showOnMap(changes);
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
        onPress: () => navigation.navigate(Screen.ActiveListingMap),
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
          onRegionChange={(regionCode) => change({ regionCode })}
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
      <MapView
        ref={map}
        style={styles.map}
        region={regionOf(clusterFilter)}
        // The page around the map scrolls.
        scrollEnabled={false}
        zoomEnabled={false}
        onMapReady={() => showOnMap()}
        onPress={() => navigation.navigate(Screen.ActiveListingMap)}
        testID="active-listings-small-map"
      >
        {succeededOr(clusters, []).map(({ lat, lng, noOfListings }, position) => (
          <ListingMarker
            // biome-ignore lint/suspicious/noArrayIndexKey: two markers may stand on one place
            key={`${position}-${lat}-${lng}`}
            coordinate={{ latitude: lat, longitude: lng }}
            numberOfListings={noOfListings}
          />
        ))}
      </MapView>
    </PageSection>
  );
}
