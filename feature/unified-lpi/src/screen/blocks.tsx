import { useUnifiedLPIConfig } from '../state';
import { TitleBar } from './TitleBar';

// What the page is made of. Each is taken from its own folder as soon as it stands there.

export const UnifiedLPIHeader = () => {
  const { listingMeta } = useUnifiedLPIConfig();
  return <TitleBar title={listingMeta?.title} />;
};
export const ListingHealth = () => null;
export const LCATabularScreen = () => null;
export const UnifiedLPIOverviewTab = () => null;
export const Tour = () => null;
