import { Platform as Device, Dimensions } from 'react-native';
import { createTextStyles } from './createTextStyles';
import { lightColors } from './themeColors';

/** The phone for which the screens were drawn. */
const BASE_SCREEN_WIDTH = 375;
const baseScreenHeight = 812;

/** Measures of the device, and the text styles in the colours of the default theme. */
export const Platform = {
  platform: Device.OS === 'ios' ? 'ios' : 'android',
  /** On Android the level of the system, a number. */
  version: Device.Version,
  get deviceWidth() {
    return Dimensions.get('window').width;
  },
  get deviceHeight() {
    return Dimensions.get('window').height;
  },
  baseScreenHeight,
  headerHeight: 56,
  litingPerformanceInsightsHeaderHeight: 88,
  /** A size of the design on this device. Tablets get a little more, not twice as much. */
  SizeScale: (size: number) =>
    Math.round(size * Math.min(Dimensions.get('window').width / BASE_SCREEN_WIDTH, 1.25)),
  Capitalize: (text: string) => text.charAt(0).toUpperCase() + text.slice(1),
  ...createTextStyles(lightColors),
} as const;
