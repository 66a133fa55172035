import { formatNumber } from '@core/i18n/format';
import { Button } from '@tessel/button';
import { OpenInNewWindowOutline } from '@tessel/icons';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { localeSingularOrMultiple } from '@vd/base/utilities/text/localeSingularOrMultiple';
import { useAnalytics } from '@vd/domain/analytics/useAnalytics';
import { useStore } from '@vd/domain/useStore';
import type { Watchlist } from '@vd/domain/watchlists/Watchlist';
import { BottomModalView } from '@vd/kit/BottomModalView';
import { Loader } from '@vd/kit/Loader';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import {
  getListingV1ParamsfromSearchCriteria,
  getListingV2ParamsfromSearchCriteria,
} from '../criteria/listingParams';
import { TRENDWELL_SRP_CLICK } from '../events';
import { createWatchlistServiceOf } from '../stores/CreateWatchlistService';
import { openSRP } from '../summary/openSRP';

/** Counts when the sheet opens. What it says stays while the sheet slides away. */
const ListingsCount = observer(({ criteria }: { criteria: Watchlist['selectionCriteria'] }) => {
  const counter = createWatchlistServiceOf(useStore());
  const { formatMessage } = useLocalize();

  useEffect(() => {
    const params = getListingV2ParamsfromSearchCriteria(criteria);
    if (!params) return;
    counter.getListingsCount(params);
    return counter.forgetCount;
  }, [counter, criteria]);

  const { listingsFound: count, listingsFetchInfo } = counter;
  if (count === undefined) return listingsFetchInfo.loading && <Loader />;
  return (
    <Text typography="label/m">
      {formatMessage(
        { id: localeSingularOrMultiple('trendwell.listings_for', count) },
        { count: formatNumber(count) },
      )}
    </Text>
  );
});

interface Props {
  isVisible: boolean;
  onClose: () => void;
  watchlist: Watchlist;
}

/** Leads to all listings on the portal that match a watchlist, also those from before it. */
export function SRPRedirectBottomSheet({ isVisible, onClose, watchlist }: Props) {
  const { spacing } = useTessel();
  const { formatMessage, locale } = useLocalize();
  const { trendwellAnalytics } = useAnalytics();
  const { watchlistId, selectionCriteria, selectionCriteriaText, locationDisplayText } = watchlist;

  const openSearchResultsPage = () => {
    const eventPayLoad = JSON.stringify({ watchlist_id: watchlistId });
    trendwellAnalytics.sendAnalytics(TRENDWELL_SRP_CLICK, { eventPayLoad });
    openSRP(locale, {
      ...getListingV1ParamsfromSearchCriteria(selectionCriteria),
      _freetextDisplay: locationDisplayText,
    });
  };

  return (
    <BottomModalView
      isVisible={isVisible}
      title={formatMessage({ id: 'trendwell.all_listings' })}
      onClosePress={onClose}
      onDismiss={onClose}
      onBackButtonPress={onClose}
    >
      <ListingsCount criteria={selectionCriteria} />
      <Text typography="body/s" style={{ marginVertical: spacing('x2') }}>
        {selectionCriteriaText}
      </Text>
      <Button type="secondary" onPress={openSearchResultsPage}>
        <Button.Icon>
          <OpenInNewWindowOutline />
        </Button.Icon>
        <Button.Text>{formatMessage({ id: 'trendwell.open_search' })}</Button.Text>
      </Button>
    </BottomModalView>
  );
}
