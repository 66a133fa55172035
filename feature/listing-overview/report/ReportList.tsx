import type { PerformanceListing } from '@core/services/agent-insights';
import { FlashList, type FlashListRef, type ListRenderItemInfo } from '@shopify/flash-list';
import { Spinner } from '@tessel/spinner';
import { Text } from '@tessel/text';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { type ReactElement, useCallback, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FeedbackBox } from '../feedback/FeedbackBox';
import { PagesFooter } from '../PagesFooter';
import { useLocalize } from '../useLocalize';
import { ListHeader } from './ListHeader';
import { PerformanceListingCard } from './PerformanceListingCard';
import { ScrollToTop } from './ScrollToTop';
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
        ListFooterComponent={<PagesFooter {...report} />}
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
      {isFarDown && <ScrollToTop onPress={() => list.current?.scrollToTop({ animated: true })} />}
    </View>
  );
}
