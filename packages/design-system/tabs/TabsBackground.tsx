import { useTessel, withStaticProperties } from '@tessel/theme';
import type { ReactNode } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';
import { ROW_START, TabItem } from './TabItem';
import { TabsContext } from './TabsContext';
import { useTabsPosition } from './useTabsPosition';

export type TabsBackgroundProps<Id extends string> = ScrollViewProps & {
  selectedTabId?: Id;
  /** Called with the id of the pressed tab. */
  onChange?: (id: Id) => void;
  children?: ReactNode;
};

function TabsBackgroundComponent<Id extends string>({
  selectedTabId,
  onChange,
  scrollEnabled = false,
  contentContainerStyle,
  style,
  children,
  ...scroll
}: TabsBackgroundProps<Id>) {
  const { color } = useTessel();
  const tabs = { selectedTabId, onChange, ...useTabsPosition() };
  return (
    <ScrollView
      accessibilityRole="tablist"
      {...scroll}
      horizontal
      showsHorizontalScrollIndicator={false}
      scrollEnabled={scrollEnabled}
      style={[styles.bar, style]}
      contentContainerStyle={[
        styles.background,
        { backgroundColor: color('fill/neutral/primary') },
        contentContainerStyle,
      ]}
    >
      <TabsContext value={tabs}>{children}</TabsContext>
    </ScrollView>
  );
}
TabsBackgroundComponent.displayName = 'TabsBackground';

/** Tabs on a rounded ground, the selected one on a raised pill. */
export const TabsBackground = withStaticProperties(TabsBackgroundComponent, { Tab: TabItem });

const styles = StyleSheet.create({
  bar: {
    flexGrow: 0,
    maxHeight: 72,
    maxWidth: '100%',
    alignSelf: 'flex-start',
    flexDirection: 'row',
  },
  background: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 100,
    padding: ROW_START,
  },
});
