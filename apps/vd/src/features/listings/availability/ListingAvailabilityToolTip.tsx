import { IntroTooltipView } from '@vd/kit/intro-tooltip-view';
import { ArrowDirection } from '@vd/kit/notification-alert';
import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { Platform } from '@vd/shell/theme';
import { observer } from 'mobx-react-lite';
import { useCardStyles } from '../card/styles';
import { getIsAvailabilityStatusTipVisible } from './getIsAvailabilityStatusTipVisible';

const text = (part: string) => `listing-availability-status.tip.${part}`;

/** Tells once that a listing's status can be updated, while there are listings to do it on. */
export const ListingAvailabilityToolTip = observer(() => {
  const { listings, appState } = useStore();
  const { formatMessage } = useLocalize();
  const { availabilityTip } = useCardStyles();
  const { isRefreshing, isSearching, isUpdate, isFreshRefresh } = listings;
  const isLoading = isRefreshing || isSearching || isUpdate || isFreshRefresh;
  if (isLoading || listings.totalListingsUnderSelectedStatusCode === 0) return null;
  if (!getIsAvailabilityStatusTipVisible(appState.hasListingAvailabilityTipShown)) return null;

  const dismiss = () => {
    appState.hasListingAvailabilityTipShown = true;
  };
  return (
    <IntroTooltipView
      title={formatMessage({ id: text('title') })}
      description={formatMessage({ id: text('description') })}
      actionTitle={formatMessage({ id: text('action-title') })}
      arrowDirection={ArrowDirection.Up}
      arrowPosition={Platform.SizeScale(250)}
      containerStyle={availabilityTip.container}
      handleActionPress={dismiss}
      handleClosePress={dismiss}
    />
  );
});
ListingAvailabilityToolTip.displayName = 'ListingAvailabilityToolTip';
