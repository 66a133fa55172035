import { useLocalize } from '@vd/base/locale/useLocalize';
import { Platform } from '@vd/base/theme/Platform';
import { useCardStyles } from '@vd/domain/listing/header/styles';
import { useStore } from '@vd/domain/useStore';
import { ArrowDirection } from '@vd/kit/NotificationAlert';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { View } from 'react-native';
import { IntroTooltipView } from '../tips/IntroTooltipView';
import { getIsAvailabilityStatusTipVisible } from './getIsAvailabilityStatusTipVisible';

const text = (part: string) => `listing-availability-status.tip.${part}`;

/** Tells once that a listing's status can be updated, while there are listings to do it on. */
export const ListingAvailabilityToolTip = observer(() => {
  const { listings, appState } = useStore();
  const { formatMessage } = useLocalize();
  const { availabilityTip } = useCardStyles();
  const [tipEnd, setTipEnd] = useState(0);
  const [cardEnd, setCardEnd] = useState(0);
  const { isRefreshing, isSearching, isUpdate, isFreshRefresh } = listings;
  const isLoading = isRefreshing || isSearching || isUpdate || isFreshRefresh;
  if (isLoading || listings.totalListingsUnderSelectedStatusCode === 0) return null;
  if (!getIsAvailabilityStatusTipVisible(appState.hasListingAvailabilityTipShown)) return null;

  const dismiss = () => {
    appState.hasListingAvailabilityTipShown = true;
  };
  return (
    <>
      {/* With large letters the card grows with the tip, which it would cut off. */}
      <View
        onLayout={({ nativeEvent }) => setCardEnd(nativeEvent.layout.y)}
        style={{ height: Math.max(0, tipEnd - cardEnd) }}
      />
      <View
        onLayout={({ nativeEvent: { layout } }) => setTipEnd(layout.y + layout.height)}
        style={availabilityTip.container}
      >
        <IntroTooltipView
          title={formatMessage({ id: text('title') })}
          description={formatMessage({ id: text('description') })}
          actionTitle={formatMessage({ id: text('action-title') })}
          arrowDirection={ArrowDirection.Up}
          arrowPosition={Platform.SizeScale(250)}
          handleActionPress={dismiss}
          handleClosePress={dismiss}
        />
      </View>
    </>
  );
});
ListingAvailabilityToolTip.displayName = 'ListingAvailabilityToolTip';
