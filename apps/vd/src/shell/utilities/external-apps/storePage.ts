import { Config } from '@core/env';
import { Platform } from 'react-native';

export interface StoreListing {
  appStoreId: string;
  playStorePackage: string;
}

/** The page of an app in the store of this device; an empty text where there is no store. */
export const storePage = ({ appStoreId, playStorePackage }: StoreListing) =>
  Platform.select({
    ios: `itms-apps://${Config.APP_STORE_HOST}/us/app/apple-store/${appStoreId}?mt=8`,
    android: `market://details?id=${playStorePackage}`,
    default: '',
  });
