import type { ComponentType } from 'react';
import { useAppContext } from '../app-context';
import { NotBuiltScreen } from '../navigation/NotBuiltScreen';
import { useUser } from '../providers';

interface Route {
  params?: object;
}

const ListingCreationNavigator: ComponentType<{ route: Route }> = NotBuiltScreen;

/** The shared listing creation, told what the brand and the agent have. */
export function OrlListingCreationNavigator({ route, ...navigation }: { route: Route }) {
  const { featureToggle } = useUser().user ?? {};
  const { deskoraUrl } = useAppContext().urls;
  const params = {
    ...route.params,
    lcv2ProjectPhotosAppOrlEnabled: !!featureToggle?.isLcv2ProjectPhotosAppOrlEnabled,
    creditConversionUrl: `${deskoraUrl}/convert-ad-credits`,
  };
  return <ListingCreationNavigator {...navigation} route={{ ...route, params }} />;
}
