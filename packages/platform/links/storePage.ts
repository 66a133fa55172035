import { buildSettings } from '@platform/settings';
import { Platform } from 'react-native';

export interface StoreListing {
  appStoreId: string;
  playStorePackage: string;
}

const { APP_STORE, APP_STORE_HOST, GOOGLE_PLAY } = buildSettings;
const ownListing = { appStoreId: APP_STORE, playStorePackage: GOOGLE_PLAY };

/** The page of an app, or of this one, in the store of the phone; an empty text where there is none. */
export const storePage = ({ appStoreId, playStorePackage }: StoreListing = ownListing) =>
  Platform.select({
    ios: `itms-apps://${APP_STORE_HOST}/us/app/apple-store/${appStoreId}?mt=8`,
    android: `market://details?id=${playStorePackage}`,
    default: '',
  });
