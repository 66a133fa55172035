import { succeededOr } from '@core/result';
import { ListingCardList } from '@feature/agent-profile/kit/listings/ListingCardList';
import { openListing } from '@feature/agent-profile/kit/listings/openListing';
import { Button } from '@tessel/button';
import { SingleChips } from '@tessel/selection';
import { Tabs } from '@tessel/tabs';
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
import { type ActiveListingsFilter, initialFilter, inRegion } from './ActiveListingsFilter';
import {
  activeListingClustersActionAtom,
  activeListingsActionAtom,
  activeListingsResultAtom,
} from './activeListingsAtoms';
import { SmallMap, type SmallMapHandle } from './map/SmallMap';
import { homeArea, isWithinMap } from './map/visibleArea';
import { RegionChoice } from './RegionChoice';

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

  const openMap = () => navigation.navigate(Screen.ActiveListingMap);
  const change = (changes: Partial<ActiveListingsFilter>) => {
    const next = { ...filter, ...changes };
    filterListings(next);
    map.current?.show(next);
  };
  // The small map follows the filter.
  const changeRegion = (regionCode: string) => {
    const next = inRegion(filter, regionCode);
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
          isWithinMap={isWithinMap(filter)}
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
          {translate(isWithinMap(filter) ? 'active_listings_empty_map' : 'active_listings_empty')}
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
export function ActiveListingsDetails(props: Props) {
  const isShown = useAtomValue(agentProfileAtom)?.shouldShowActiveListings !== false;
  const isAtHome = useHomeArea();
  return isShown && isAtHome && <ActiveListings {...props} />;
}

/** Begins with the whole market, before anything is asked for. */
function useHomeArea() {
  const [filter, filterListings] = useAtom(activeListingsActionAtom);
  const isAtHome = !homeArea || filter.sw !== initialFilter.sw;
  const begin = useEffectEvent(() => filterListings({ ...filter, ...homeArea }));
  useEffect(() => {
    if (!isAtHome) begin();
  }, [isAtHome]);
  return isAtHome;
}

type MarketType = 'residential' | 'commercial';

interface MarketTypeFiltersProps {
  selectedTabId: MarketType;
  onTabChange: (id: MarketType) => void;
}

function MarketTypeFilters({ selectedTabId, onTabChange }: MarketTypeFiltersProps) {
  const translate = useAgentsTranslation();
  return (
    <Tabs horizontal selectedTabId={selectedTabId} onChange={onTabChange}>
      <Tabs.Tab id="residential" label={translate('residential')} />
      <Tabs.Tab id="commercial" label={translate('commercial')} />
    </Tabs>
  );
}

type ListingType = ActiveListingsFilter['listingType'];

interface ListingTypeFilterProps {
  selectedListingType: ListingType;
  onListingTypeChange: (type: ListingType) => void;
  listingTypeCounts?: Partial<Record<ListingType, number>>;
  isLoading?: boolean;
}

const types = ['sale', 'rent'] as const;

function ListingTypeFilter({
  selectedListingType,
  onListingTypeChange,
  listingTypeCounts,
  isLoading,
}: ListingTypeFilterProps) {
  const gap = useTessel().spacing('x2');
  const translate = useAgentsTranslation();
  const labelOf = (type: ListingType) => `${translate(type)}(${listingTypeCounts?.[type] ?? 0}) `;
  return (
    <View style={[styles.row, { gap }]}>
      <SingleChips
        value={selectedListingType}
        onSelectionChange={({ value }) => onListingTypeChange(value)}
      >
        {types.map((type) => (
          <SingleChips.View key={type} value={type} disabled={isLoading} style={styles.chip}>
            <SingleChips.View.Label>{labelOf(type)}</SingleChips.View.Label>
          </SingleChips.View>
        ))}
      </SingleChips>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' }, chip: { minWidth: 86 } });
