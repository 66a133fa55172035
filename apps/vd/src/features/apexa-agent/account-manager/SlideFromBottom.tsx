import { useTheme } from '@vd/base/theme/ThemeProvider';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { SlideInDown } from 'react-native-reanimated';

const CardOverlay = () => <View style={useTheme().navigationOptions.slideFromBottomOverlay} />;

/** A sheet that slides up over the screen below, which stays visible and grows dim. */
export const SlideFromBottom = ({ children }: PropsWithChildren) => (
  <View style={StyleSheet.absoluteFill}>
    <CardOverlay />
    <Animated.View entering={SlideInDown} style={StyleSheet.absoluteFill}>
      {children}
    </Animated.View>
  </View>
);
