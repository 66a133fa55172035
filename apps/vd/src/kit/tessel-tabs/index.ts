export { TesselTabs, type TesselTabsProps } from './TesselTabs';
