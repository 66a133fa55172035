import { BlurView } from 'expo-blur';
import { StyleSheet } from 'react-native';
import { useCarousel } from './CarouselContext';

/** Fills a control with the blurred page beneath it. */
export const Blur = () => (
  <BlurView
    intensity={15}
    blurMethod="dimezisBlurView"
    blurTarget={useCarousel().pages}
    style={StyleSheet.absoluteFill}
  />
);
