import { Application } from '@orl/base/application/Application';
import { Dimensions } from 'react-native';

// As they are when the app starts.
const screen = Dimensions.get('screen');
const window = Dimensions.get('window');
const softNavHeight = 24;

export const DeviceHelper = {
  statusBarHeight: () => Application.insets.topInset,
  navigationHeaderHeight: () => 56,
  isLowResolutionPhone: () => window.width <= 360,
  eligibleToChangeStatusBarTintColor: Application.sdk >= 23,
  softNavCount: () => (screen.height - window.height <= softNavHeight ? softNavHeight : 0),
  is6InchDevices: () => screen.height >= 850,
};
