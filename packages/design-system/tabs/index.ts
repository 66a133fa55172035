export { Tabs, type TabsProps } from './Tabs';
export { TabsBackground, type TabsBackgroundProps } from './TabsBackground';
