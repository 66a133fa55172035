import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type TesselIconProps = {
  width?: number;
  height?: number;
  /** A resolved colour. */
  fill?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  id?: string;
};

export type TesselIcon = ComponentType<TesselIconProps>;
