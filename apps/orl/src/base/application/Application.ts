import { Config } from '@core/env';
import { device } from '@platform/device';
import { restartApp } from '@platform/restart';
import { splash } from '@platform/splash';
import { StatusBar } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

const isInternal = Config.FLAVOR === 'internal';

/** Facts of the running build; they stay the same while the app runs. */
export const Application = {
  isInternal,
  /** Links that begin with it and "://" open the app. */
  deepLinkScheme: 'deskora',
  version: device.appVersion,
  build: device.appBuild,
  appName: device.appName,
  /** Stands behind the version where testers read it. */
  versionSuffix: isInternal ? ` ${Config.ENV}` : '',
  OS: { version: device.osVersion, model: device.model },
  insets: { topInset: initialWindowMetrics?.insets.top ?? StatusBar.currentHeight ?? 0 },
  sdk: device.apiLevel,

  restart: restartApp,

  /** There is something to show: the start screen of the phone can go. */
  onJSBootstrapped: splash.hide,
};
