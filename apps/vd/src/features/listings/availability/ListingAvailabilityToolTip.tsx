import { useLocalize } from '@vd/base/locale/useLocalize';
import { Platform } from '@vd/base/theme/Platform';
import { useCardStyles } from '@vd/domain/listing/header/styles';
import { useStore } from '@vd/domain/useStore';
import { ArrowDirection } from '@vd/kit/NotificationAlert';
import { observer } from 'mobx-react-lite';
import { IntroTooltipView } from '../tips/IntroTooltipView';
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
