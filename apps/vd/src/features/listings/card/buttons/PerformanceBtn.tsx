import { Icon } from '@tessel/icon';
import { Trending4ChartAnalyticsFill } from '@tessel/icons';
import { useTessel } from '@tessel/theme';
import { Tooltip } from '@vd/kit/coach-mark';
import { Text } from '@vd/kit/text';
import { ActionLabel, Category, Event, SegmentActions } from '@vd/shell/analytics/mappers';
import { LISTING_PERFORMANCE, UNIFIED_LPI } from '@vd/shell/constants/routes';
import { useGlobalSnackbar, useSegment, useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { NavigationService } from '@vd/shell/navigation/NavigationService';
import { memo } from 'react';
import { useCardStyles } from '../styles';
import { CardButton } from './CardButton';

/** The same on every card, and so drawn once for each. */
const TrendIcon = memo(() => (
  <Icon
    icon={Trending4ChartAnalyticsFill}
    width={useTessel().spacing('x4')}
    color="icon/brand/red"
  />
));
TrendIcon.displayName = 'TrendIcon';

export interface PerformanceBtnProps {
  listingId: number;
  /** Points the agent to it. */
  showTooltip?: boolean;
  onTooltipDismiss?: () => void;
}

/** Shows how the listing performs. */
export function PerformanceBtn({ listingId, showTooltip, onTooltipDismiss }: PerformanceBtnProps) {
  const { features } = useStore();
  const { sendEvent } = useSegment();
  const { show } = useGlobalSnackbar();
  const { formatMessage } = useLocalize();
  const { leadsButton } = useCardStyles();

  const open = () => {
    try {
      sendEvent(
        Category.LpiV3,
        Event.LpiV3,
        { listingId, action: SegmentActions.LpiPerformanceClick },
        ActionLabel.LpiPerformanceClick,
      );
      if (features.data.unifiedLPI) {
        const entrySource = 'listing_management_button';
        NavigationService.navigate(UNIFIED_LPI, { listingId, entrySource });
      } else {
        NavigationService.navigate(LISTING_PERFORMANCE, { listingId });
      }
    } catch {
      show({
        message: formatMessage({ id: 'common.unexpected_error' }),
        actionText: formatMessage({ id: 'outage.btn.dismiss' }),
      });
    }
  };

  const label = (
    <Text
      type={Text.types.CaptionSmall}
      numberOfLines={1}
      adjustsFontSizeToFit
      style={leadsButton.title}
    >
      {formatMessage({ id: 'listings.performance' })}
    </Text>
  );
  return (
    <CardButton id="listing-performance-button" onPress={open}>
      <TrendIcon />
      {showTooltip ? (
        <Tooltip
          text={formatMessage({ id: 'lpi.tooltip.desc' })}
          arrowDirection="down"
          customMeasurement
          withoutActionButton
          closeOnClickOutside={false}
          onDissmiss={onTooltipDismiss}
        >
          {label}
        </Tooltip>
      ) : (
        label
      )}
    </CardButton>
  );
}
