import { useScreenEnd } from '@core/navigation';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { useAtomValue } from 'jotai';
import { useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { UnifiedLPIHeader } from '../header/UnifiedLPIHeader';
import { ListingHealth } from '../health/ListingHealth';
import { selectedTabIdAtom, useIsDeskoraLcaAppEnabled } from '../state';
import { UnifiedLPIOverviewTab } from '../statistics/UnifiedLPIOverviewTab';
import { LCATabularScreen } from '../tabs/LCATabularScreen';
import { GlobalToast } from '../toast/Toast';
import { Onboarding } from '../tour/Onboarding';
import { UnifiedLPICoachmark } from '../tour/UnifiedLPICoachmark';
import { useCoachmarks } from '../tour/useCoachmarks';
import { PageContext } from './PageContext';
import { StickyHeader } from './StickyHeader';
import { usePageScroll } from './usePageScroll';

const stylesOf = oncePerTheme(({ spacing, color }) =>
  StyleSheet.create({
    page: { flexGrow: 1, gap: spacing('x2'), backgroundColor: color('fill/neutral/primary') },
    statistics: {
      flexGrow: 1,
      padding: spacing('x4'),
      backgroundColor: color('fill/neutral/secondary'),
    },
  }),
);

/** Everything about the listing, on one page. */
export function InsightsPage() {
  const styles = stylesOf(useTessel());
  const statistics = useScreenEnd(styles.statistics);
  const isTabbed = useIsDeskoraLcaAppEnabled();
  const selectedTabId = useAtomValue(selectedTabIdAtom);
  const { page, onScroll, isScrolledPast, isStickyInteractive, scrollToTabs, reveal, ...layout } =
    usePageScroll();

  const { start } = useCoachmarks();
  const [isScrollEnabled, setScrollEnabled] = useState(true);
  const pageState = useMemo(
    () => ({ reveal, scrollToTabs, setScrollEnabled }),
    [reveal, scrollToTabs],
  );

  const shownTabId = useRef(selectedTabId);
  useEffect(() => {
    if (shownTabId.current === selectedTabId) return;
    shownTabId.current = selectedTabId;
    scrollToTabs();
  }, [selectedTabId, scrollToTabs]);

  return (
    <PageContext value={pageState}>
      <View style={StyleSheet.absoluteFill}>
        <Animated.ScrollView
          ref={page}
          onScroll={onScroll}
          scrollEnabled={isScrollEnabled}
          contentContainerStyle={styles.page}
        >
          <View onLayout={layout.onHeaderLayout}>
            <UnifiedLPIHeader />
          </View>
          <UnifiedLPICoachmark step={1}>
            <ListingHealth />
          </UnifiedLPICoachmark>
          {isTabbed ? (
            <View onLayout={layout.onTabsLayout}>
              <LCATabularScreen />
            </View>
          ) : (
            <View style={statistics}>
              <UnifiedLPIOverviewTab />
            </View>
          )}
        </Animated.ScrollView>
        <StickyHeader
          isScrolledPast={isScrolledPast}
          isInteractive={isStickyInteractive}
          onLayout={layout.onStickyHeaderLayout}
        />
        <Onboarding onExploreInsights={start} />
        <GlobalToast />
      </View>
    </PageContext>
  );
}
