import { ListingCreationNavigator } from '@feature/listing-creation/src';
import { useAppContext } from '@orl/domain/app-context/AppContext';
import { useUser } from '@orl/domain/session/useUser';

interface Props {
  route: { params?: object };
}

/** The shared listing creation, told what the brand and the agent have. */
export function OrlListingCreationNavigator({ route }: Props) {
  const { featureToggle } = useUser().user ?? {};
  const { deskoraUrl } = useAppContext().urls;
  const params = {
    ...route.params,
    lcv2ProjectPhotosAppOrlEnabled: !!featureToggle?.isLcv2ProjectPhotosAppOrlEnabled,
    creditConversionUrl: `${deskoraUrl}/convert-ad-credits`,
  };
  return <ListingCreationNavigator route={{ params }} />;
}
