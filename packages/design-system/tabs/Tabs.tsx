import { withStaticProperties } from '@tessel/theme';
import type { ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';
import { ScrollRow } from './ScrollRow';
import { Tab } from './Tab';
import { TabsContext, type TabsLook } from './TabsContext';
import { useTabsPosition } from './useTabsPosition';

export type TabsProps<Id extends string> = ViewProps &
  TabsLook & {
    selectedTabId?: Id;
    /** Called with the id of the pressed tab. */
    onChange?: (id: Id) => void;
    /** Changes nothing: the tabs always stand side by side. */
    horizontal?: boolean;
    children?: ReactNode;
  };

function TabsBar<Id extends string>({
  selectedTabId,
  onChange,
  variant = 'label-focused',
  indicatorColor,
  textActiveColor,
  textInactiveColor,
  dividerStyle,
  horizontal: _,
  children,
  testID = 'tessel-tabs',
  ...bar
}: TabsProps<Id>) {
  const look = { variant, indicatorColor, textActiveColor, textInactiveColor, dividerStyle };
  return (
    <View accessibilityRole="tablist" {...bar} testID={testID}>
      <TabsContext value={{ selectedTabId, onChange, ...look, ...useTabsPosition() }}>
        <ScrollRow>{children}</ScrollRow>
      </TabsContext>
    </View>
  );
}
TabsBar.displayName = 'Tabs';

/** Underlined tabs, between which the owner switches what it shows. */
export const Tabs = withStaticProperties(TabsBar, { Tab });
