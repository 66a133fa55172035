import { formatNumber } from '@core/i18n/format';
import { PagesFooter } from '@core/result-ui';
import type { PerformanceListing } from '@core/services/agent-insights';
import { FlashList, type FlashListRef, type ListRenderItemInfo } from '@shopify/flash-list';
import { RoundButton } from '@tessel/button';
import { Icon } from '@tessel/icon';
import { AlignTop2ArrowOutline } from '@tessel/icons';
import { Spinner } from '@tessel/spinner';
import { Text } from '@tessel/text';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { type ReactElement, type ReactNode, useCallback, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FeedbackBox } from '../feedback/FeedbackBox';
import { useLocalize } from '../useLocalize';
import { PerformanceListingCard } from './PerformanceListingCard';
import { SomethingWentWrong } from './SomethingWentWrong';
import type { useReport } from './useReport';

/** The room for the shelf with the export, so that the last row scrolls clear of it. */
const FLOATING_SHELF_HEIGHT = 72;
/** After so many listings the agent is asked for feedback, or after the last of fewer. */
const FEEDBACK_BOX_INTERVAL = 10;

interface Props {
  report: ReturnType<typeof useReport>;
  /** The name of the place that the report is narrowed to. */
  location?: string;
  filterBar: ReactElement;
  onListingPress: (listing: PerformanceListing) => void;
  /** Without it there is nothing more to ask. */
  onFeedbackPress?: () => void;
  /** Lies over the end of the list. */
  shelf: ReactNode;
}

const keyOf = ({ listingId }: PerformanceListing, index: number) => `${listingId}-${index}`;
/** Another answer is read from its top. */
const fromTheTop = { disabled: true };

const stylesOf = oncePerTheme(({ spacing }) =>
  StyleSheet.create({
    loading: { position: 'absolute', top: '60%', left: '45%' },
    message: { alignItems: 'center', padding: spacing('x6') },
  }),
);

/** The rows of the report. More of them are loaded towards the end. */
export function ReportList({
  report,
  location,
  filterBar,
  onListingPress,
  onFeedbackPress,
  shelf,
}: Props) {
  const { items, total, status, loadMore, retry } = report;
  const tessel = useTessel();
  const styles = stylesOf(tessel);
  const { bottom } = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  const { formatMessage } = useLocalize();
  const list = useRef<FlashListRef<PerformanceListing>>(null);
  const [isFarDown, setFarDown] = useState(false);

  const boxIndex = Math.min(items.length, FEEDBACK_BOX_INTERVAL) - 1;
  const renderItem = useCallback(
    ({ item, index }: ListRenderItemInfo<PerformanceListing>) => (
      <>
        <PerformanceListingCard item={item} onPress={onListingPress} />
        {index === boxIndex && onFeedbackPress && <FeedbackBox onPress={onFeedbackPress} />}
      </>
    ),
    [boxIndex, onListingPress, onFeedbackPress],
  );

  const renderNothing = () => {
    if (status === 'failed') return <SomethingWentWrong onRetry={retry} />;
    if (status !== 'loaded') return null;
    return (
      <Text typography="body/s" color="text/active/secondary">
        {formatMessage({ id: 'noDataAvailable' })}
      </Text>
    );
  };

  return (
    <View style={{ flex: 1 }}>
      <FlashList
        ref={list}
        data={items}
        renderItem={renderItem}
        keyExtractor={keyOf}
        maintainVisibleContentPosition={fromTheTop}
        ListHeaderComponent={
          <>
            {filterBar}
            <ListHeader
              location={location}
              count={items.length > 0 || status === 'loaded' ? total : undefined}
            />
          </>
        }
        ListEmptyComponent={<View style={styles.message}>{renderNothing()}</View>}
        ListFooterComponent={
          <PagesFooter {...report} retryText={formatMessage({ id: 'error.retry' })} />
        }
        contentContainerStyle={{
          paddingBottom: FLOATING_SHELF_HEIGHT + tessel.spacing('x4') + bottom,
        }}
        onEndReached={loadMore}
        onEndReachedThreshold={0.5}
        onScroll={({ nativeEvent }) => setFarDown(nativeEvent.contentOffset.y > height)}
      />
      {status === 'loading' && (
        <View style={styles.loading}>
          <Spinner />
        </View>
      )}
      {shelf}
      {isFarDown && <ScrollToTop onPress={() => list.current?.scrollToTop({ animated: true })} />}
    </View>
  );
}

interface ListHeaderProps {
  /** The name of the place that the report is narrowed to. */
  location?: string;
  /** Over all pages, once that is known. */
  count?: number;
}

/** Says what the rows below are, and how many. */
function ListHeader({ location, count }: ListHeaderProps) {
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  const countId = count === 1 ? 'listing.header.showing_result' : 'listing.header.showing_results';
  return (
    <View style={{ gap: spacing('x1'), padding: spacing('x4'), paddingTop: spacing('x2') }}>
      <Text typography="label/l">
        {location
          ? formatMessage({ id: 'listing.header.listings_in' }, { location })
          : formatMessage({ id: 'listing.header.all_listings' })}
      </Text>
      {count !== undefined && (
        <Text typography="body/xs" color="text/active/secondary">
          {formatMessage({ id: countId }, { count: formatNumber(count) })}
        </Text>
      )}
    </View>
  );
}

/** Above the shelf with the export. */
const ABOVE_EDGE = 50;

/** Brings a long list back to its beginning. */
function ScrollToTop({ onPress }: { onPress: () => void }) {
  const { spacing } = useTessel();
  const { bottom } = useSafeAreaInsets();
  const { formatMessage } = useLocalize();
  return (
    <Animated.View
      entering={FadeIn.duration(200)}
      style={{ position: 'absolute', right: spacing('x4'), bottom: bottom + ABOVE_EDGE }}
    >
      <RoundButton aria-label={formatMessage({ id: 'scroll_to_top' })} onPress={onPress}>
        <Icon icon={AlignTop2ArrowOutline} />
      </RoundButton>
    </Animated.View>
  );
}
