// What the page is made of. Each is taken from its own folder as soon as it stands there.

export { UnifiedLPIHeader } from '../header/UnifiedLPIHeader';
export { ListingHealth } from '../health/ListingHealth';
export { UnifiedLPIOverviewTab } from '../statistics/UnifiedLPIOverviewTab';

export const LCATabularScreen = () => null;
export const Tour = () => null;
