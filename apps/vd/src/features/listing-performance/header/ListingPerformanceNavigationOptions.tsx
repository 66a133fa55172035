import { lazyScreen } from '@core/navigation';
import type { OptionsContext } from '@vd/base/navigation/FeatureRoutes';
import { Platform } from '@vd/base/theme/Platform';
import { modal, withHeader, withoutSwipe } from '@vd/kit/navigation/screenOptions';
import type { ComponentType } from 'react';
import type { LpiHeaderLeftProps } from './LpiHeaderLeft';

// The routes of all features are there from the start, what their headers draw is not.
const LpiHeaderLeft: ComponentType<LpiHeaderLeftProps> = lazyScreen(
  async () => (await import('./LpiHeaderLeft')).LpiHeaderLeft,
);
const ListingPerformanceHeader = lazyScreen(
  async () => (await import('./ListingPerformanceHeader')).ListingPerformanceHeader,
);

export const ListingPerformanceNavigationOptions = ({
  route,
  navigation,
}: Pick<OptionsContext, 'route' | 'navigation'>) => {
  const { listingId } = Object(route.params);
  return {
    ...withHeader,
    ...withoutSwipe,
    ...modal,
    headerStyle: {
      minHeight: Platform.litingPerformanceInsightsHeaderHeight,
      justifyContent: 'center',
      backgroundColor: 'white',
      boxShadow: '0 2px 1px rgba(0, 0, 0, 0.107818)',
    },
    headerLeft: () => <LpiHeaderLeft onPress={navigation.goBack} />,
    headerTitle: () => <ListingPerformanceHeader listingId={listingId} />,
  } as const;
};
