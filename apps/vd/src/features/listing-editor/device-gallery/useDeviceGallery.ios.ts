import {
  type NavigationProp,
  type ParamListBase,
  StackActions,
  useNavigation,
} from '@react-navigation/native';
import { MEDIA_ALBUMS } from '@vd/base/navigation/routes';
import { useMediaPermissions } from '../media/useMediaPermissions';
import type { AlbumsParams, DeviceGalleryRequest } from './GalleryParams';

/**
 * The gallery covers the screen from which it was opened, and leaves it as it was. Tells whether it
 * was still open.
 */
function closeGallery(navigation: NavigationProp<ParamListBase>) {
  const { routes, index } = navigation.getState();
  const albums = routes.findIndex(({ name }) => name === MEDIA_ALBUMS);
  if (albums < 0) return false;
  navigation.dispatch(StackActions.pop(index - albums + 1));
  return true;
}

/** Lets the agent choose from the albums of the phone. */
export function useDeviceGallery() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { request, PermissionsType } = useMediaPermissions();
  return ({ onPicked, ...gallery }: DeviceGalleryRequest) =>
    request(PermissionsType.Library, (isLimitedAccess) => {
      const params: AlbumsParams = {
        ...gallery,
        isLimitedAccess,
        onAddPress(selection, opened) {
          // A second touch reaches it while it closes.
          if (closeGallery(opened)) onPicked(selection);
        },
      };
      navigation.navigate(MEDIA_ALBUMS, params);
    });
}
