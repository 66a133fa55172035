import { oncePerTheme, useTessel } from '@tessel/theme';
import { useAtomValue } from 'jotai';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { selectedTabIdAtom, useIsDeskoraLcaAppEnabled } from '../state';
import {
  LCATabularScreen,
  ListingHealth,
  Tour,
  UnifiedLPIHeader,
  UnifiedLPIOverviewTab,
} from './blocks';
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
  const isTabbed = useIsDeskoraLcaAppEnabled();
  const selectedTabId = useAtomValue(selectedTabIdAtom);
  const { page, onScroll, isScrolledPast, isStickyInteractive, scrollToTabs, ...layout } =
    usePageScroll();

  const shownTabId = useRef(selectedTabId);
  useEffect(() => {
    if (shownTabId.current === selectedTabId) return;
    shownTabId.current = selectedTabId;
    scrollToTabs();
  }, [selectedTabId, scrollToTabs]);

  return (
    <View style={StyleSheet.absoluteFill}>
      <Animated.ScrollView ref={page} onScroll={onScroll} contentContainerStyle={styles.page}>
        <View onLayout={layout.onHeaderLayout}>
          <UnifiedLPIHeader />
        </View>
        <ListingHealth />
        {isTabbed ? (
          <View onLayout={layout.onTabsLayout}>
            <LCATabularScreen />
          </View>
        ) : (
          <View style={styles.statistics}>
            <UnifiedLPIOverviewTab />
          </View>
        )}
      </Animated.ScrollView>
      <StickyHeader
        isScrolledPast={isScrolledPast}
        isInteractive={isStickyInteractive}
        onLayout={layout.onStickyHeaderLayout}
      />
      <Tour />
    </View>
  );
}
