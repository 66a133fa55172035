import { TabsBackground } from '@tessel/tabs';
import { injectViewId } from '@vd/kit/injectViewId';
import type { ScrollViewProps } from 'react-native';

export interface TesselTabsProps extends ScrollViewProps {
  id?: string;
  items?: readonly { text: string }[];
  selectedIndex?: number;
  /** Called with the place of the pressed tab, also of the selected one. */
  onTabChange?: (index: number) => void;
  isDisabled?: boolean;
}

/** Tabs known by their places, the selected one on a raised pill. */
export const TesselTabs = ({
  id,
  items = [],
  selectedIndex,
  onTabChange,
  isDisabled = false,
  ...bar
}: TesselTabsProps) => (
  <TabsBackground
    {...injectViewId(id)}
    {...bar}
    selectedTabId={String(selectedIndex)}
    onChange={(index) => onTabChange?.(Number(index))}
  >
    {items.map(({ text }, index) => (
      <TabsBackground.Tab
        // biome-ignore lint/suspicious/noArrayIndexKey: a tab is known by its place
        key={index}
        id={String(index)}
        label={text}
        disabled={isDisabled}
        {...injectViewId(`tab-${index}`)}
      />
    ))}
  </TabsBackground>
);
