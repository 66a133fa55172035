import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import type { MediaClass } from '@vd/base/constants/mediaCodes';
import type { DeviceAlbum, DeviceMediaType, MediaSelection } from './fetching/DeviceMediaAsset';

/** With what the gallery is opened. */
export interface AlbumsParams {
  mediaType?: DeviceMediaType;
  /** The agent lets the app see some photos only (iOS). */
  isLimitedAccess?: boolean;
  /** Takes what the agent has chosen, and closes the gallery. */
  onAddPress?: (
    selection: MediaSelection,
    navigation: NavigationProp<ParamListBase>,
    flag: false,
  ) => void;
  mediaClass?: MediaClass;
  /** How many of the class a listing may hold, and how many it holds. */
  limit?: number;
  currentlyUploaded?: number;
}

/** What a form asks of the gallery. */
export interface DeviceGalleryRequest extends Omit<AlbumsParams, 'onAddPress' | 'isLimitedAccess'> {
  limit: number;
  currentlyUploaded: number;
  onPicked: (selection: MediaSelection) => void;
}

export interface GalleryParams extends AlbumsParams {
  album: DeviceAlbum;
}
