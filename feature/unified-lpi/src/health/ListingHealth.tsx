import { TAB_IDS } from '../constants';
import { usePage } from '../screen/PageContext';
import {
  useIsDeskoraLcaAppEnabled,
  useListingRatingDateRange,
  useListingRatingResult,
  useReloadNumbers,
  useUnifiedLPIConfig,
  useUnifiedLPIUIState,
} from '../state';
import { ListingHealthSection } from './ListingHealthSection';
import { useListingHealthCaption } from './useListingHealthCaption';

/** The rating of the listing. Its competitors are on a tab further down the page. */
export function ListingHealth() {
  const { locale } = useUnifiedLPIConfig();
  const { lpiData, setSelectedTabId } = useUnifiedLPIUIState();
  const result = useListingRatingResult();
  const reload = useReloadNumbers();
  const hasTabs = useIsDeskoraLcaAppEnabled();
  const { scrollToTabs } = usePage();
  const seeCompetitors = () => {
    setSelectedTabId(TAB_IDS.MARKET);
    scrollToTabs(); // also when theirs is selected already
  };
  const caption = useListingHealthCaption({
    locale,
    dateRange: useListingRatingDateRange(),
    ingestedAt: lpiData?.ingestedAt ?? '',
  });
  const rating = result?.status === 'success' ? result.data : undefined;

  return (
    <ListingHealthSection
      {...caption}
      variant={rating?.listingCardVariant}
      competitorsCount={rating?.competitorsCount}
      onRetry={result?.status === 'failure' ? reload : undefined}
      onSeeCompetitors={hasTabs ? seeCompetitors : undefined}
    />
  );
}
