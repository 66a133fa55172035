/*
 * Scrolls its tabs sideways and brings the selected one into view. Layout, content-size and scroll
 * events feed three numbers into state; from these and the tab frames in the tabs context come the
 * centring effect and the choice of end buttons.
 */
import { ChevronLeftSmallOutline, ChevronRightSmallOutline } from '@tessel/icons';
import { useTessel } from '@tessel/theme';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { ScrollButton } from './ScrollButton';
import { useTabs } from './TabsContext';

/** A row of tabs that fills the width, with a button at each end where more tabs lie. */
export function ScrollRow({ children }: { children: ReactNode }) {
  const row = useRef<ScrollView>(null);
  const [offset, setOffset] = useState(0);
  const [shownWidth, setShownWidth] = useState(0);
  const [fullWidth, setFullWidth] = useState(0);
  const { selectedTabId, tabsPosition } = useTabs();

  // The selected tab is moved into the middle, as far as the row goes.
  useEffect(() => {
    const tab = selectedTabId && tabsPosition[selectedTabId];
    // Nothing to do until the tab's frame is known, or while the whole row fits; new measurements
    // run the effect again.
    if (!tab || fullWidth <= shownWidth) return;
    // For a tab at 300, 100 wide, in a row showing 360: 300 + (100 - 360) / 2 = 170, and the
    // middle of 170 to 530 is the tab's own, 350. A tab near the start would come out negative,
    // hence the floor of 0.
    row.current?.scrollTo({ x: Math.max(tab.x + (tab.width - shownWidth) / 2, 0) });
  }, [selectedTabId, tabsPosition, shownWidth, fullWidth]);

  const scrollTo = (x: number) => () => row.current?.scrollTo({ x: Math.max(x, 0) });
  const button = [styles.button, { backgroundColor: useTessel().color('surface') }];

  // A button moves the row by half the shown width. The margin of 1 point keeps fractional offsets
  // at the ends from bringing a button up.
  return (
    <>
      <ScrollView
        ref={row}
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setOffset(nativeEvent.contentOffset.x)}
        onLayout={({ nativeEvent }) => setShownWidth(nativeEvent.layout.width)}
        onContentSizeChange={setFullWidth}
        contentContainerStyle={styles.row}
      >
        {children}
      </ScrollView>
      {offset > 1 && (
        <ScrollButton
          icon={ChevronLeftSmallOutline}
          onPress={scrollTo(offset - shownWidth / 2)}
          style={[button, { left: 0 }]}
        />
      )}
      {offset + shownWidth < fullWidth - 1 && (
        <ScrollButton
          icon={ChevronRightSmallOutline}
          onPress={scrollTo(offset + shownWidth / 2)}
          style={[button, { right: 0 }]}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 1 },
  button: { position: 'absolute', top: 0, bottom: 1, justifyContent: 'center' },
});
