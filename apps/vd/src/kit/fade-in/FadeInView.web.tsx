/*
 * Fades a view in by animating opacity from 0 to 1; fadesOut is kept from View.
 */
import { useAnimation } from '@platform/browser';
import { View } from 'react-native';
import type { FadeInViewProps } from './FadeInView';

export const FadeInView = ({ duration, fadesOut: _, ...view }: FadeInViewProps) => (
  <View ref={useAnimation({ opacity: [0, 1] }, duration)} {...view} />
);
