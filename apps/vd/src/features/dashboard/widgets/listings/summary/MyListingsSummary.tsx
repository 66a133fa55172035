import { Config } from '@core/env';
import { formatNumber } from '@core/i18n/format';
import { Newest } from '@core/lifecycle';
import { lazyScreen } from '@core/navigation';
import { pauseForOpening } from '@platform/presses/pauseForOpening';
import { Placeholder } from '@tessel/placeholder';
import { Icons } from '@vd/base/constants/Icons';
import { readQuery } from '@vd/base/links/addresses';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import { openLink } from '@vd/base/navigation/openLink';
import { LIST } from '@vd/base/navigation/routes';
import { NetworkService } from '@vd/base/network/NetworkService';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { WidgetLink } from '@vd/domain/home/WidgetLink';
import { WidgetSection } from '@vd/domain/home/WidgetSection';
import { useConditionalNavigationToCreateListing } from '@vd/domain/listing/creation/useConditionalNavigationToCreateListing';
import type { ManagedListing } from '@vd/domain/listing/ManagedListing';
import { readListing } from '@vd/domain/listing/readListing';
import { SortOrder, SortParam } from '@vd/domain/listing/SortParam';
import { perform } from '@vd/domain/requests/perform';
import { useStore } from '@vd/domain/useStore';
import { Button } from '@vd/kit/Button';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import type { CountItem } from '../ItemList';
import type { FilterOption } from './ListingFilterModal';
import { ListingPreviewCard } from './ListingPreviewCard';
import { ListingTypeFilters, statusCodes } from './ListingTypeFilters';
import { SeeAllCard } from './SeeAllCard';
import { type ListingPreview, toListingPreview } from './toListingPreview';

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

const openList = (query: object) => {
  // A press that comes twice would activate the draft that lies beneath it.
  pauseForOpening();
  NavigationService.navigate(LIST, {
    // A second press with the same filter is a new question.
    queryParams: { ...query, queryInitTime: Date.now() },
  });
};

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
      title={formatMessage({ id: 'home.my_listings' })}
      action={
        <Button
          id="home-create-listing"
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
        {!status_code && counts.length > 0 && (
          <View style={listingStyle.counts}>
            {counts.map((item, index) => (
              <ListingsOfKind
                key={item.cta ?? item.name}
                item={item}
                isFirst={index === 0}
                onPress={openList}
              />
            ))}
          </View>
        )}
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
            onPress={() => openLink(performanceCta.cta ?? '', performanceCta.title)}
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

interface ListingFilter {
  status_code?: string;
  products?: string;
}

/** What of an address filters My Listings. */
const filterOf = (cta?: string): ListingFilter => {
  if (!cta) return { status_code: 'ACT' };
  const { status_code, products } = readQuery(cta);
  return {
    ...(status_code && { status_code: String(status_code) }),
    ...(products && { products: String(products) }),
  };
};

interface ListingsOfKindProps {
  item: CountItem;
  isFirst: boolean;
  onPress: (filter: ListingFilter) => void;
}

/** How many listings there are of a kind, which leads to them. */
function ListingsOfKind({ item, isFirst, onPress }: ListingsOfKindProps) {
  const { listingStyle } = useTheme();
  const { name, value = 0, cta } = item;
  return (
    <Touchable
      disabled={value === 0}
      style={[listingStyle.count, !isFirst && listingStyle.countLine]}
      onPress={() => onPress(filterOf(cta))}
    >
      <Text type={Text.types.H2} style={value === 0 && listingStyle.none}>
        {formatNumber(value)}
      </Text>
      <Text type={Text.types.BodyRegular3} numberOfLines={2} style={listingStyle.countName}>
        {name}
      </Text>
    </Touchable>
  );
}

const LISTING_MANAGEMENT_ENDPOINT = '/listingManagement';

/**
 * The two newest listings of a group, asked for anew when the numbers of the groups change. Its caller
 * observes the stores.
 */
function useListingManagementPreview(filter: ListingTypeFilters, numbers: string) {
  const { auth, appState } = useStore();
  const { agentId } = auth;
  const { locale } = appState;
  const [listings, setListings] = useState<ListingPreview[]>([]);
  const [isLoading, setLoading] = useState(false);
  const [fetches] = useState(() => new Newest());

  // biome-ignore lint/correctness/useExhaustiveDependencies: with other numbers, a listing has come or gone
  useEffect(() => {
    const status_code = statusCodes[filter];
    if (!status_code) {
      fetches.forget(); // what is still on its way belongs to another group
      setListings([]);
      setLoading(false);
    } else if (agentId) {
      perform({
        fetches,
        progress: { begin: () => setLoading(true), end: () => setLoading(false) },
        send: () =>
          NetworkService.get<{ listings?: ManagedListing[] }>(LISTING_MANAGEMENT_ENDPOINT, {
            data: {
              agent_id: agentId,
              region: Config.COUNTRY,
              locale,
              status_code,
              sort: SortParam.StartDate,
              order: SortOrder.Descending,
              page: 1,
              limit: 2,
            },
          }),
        show: (reply) =>
          setListings(
            (reply.listings ?? []).map((served) => toListingPreview(readListing(served), locale)),
          ),
        fail: () => setListings([]),
      });
    }
  }, [filter, numbers, agentId, locale, fetches]);

  return { listings, isLoading };
}
