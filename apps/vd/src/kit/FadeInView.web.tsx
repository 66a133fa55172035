import { useAnimation } from '@platform/browser';
import type { FadeInViewProps } from '@vd/kit/FadeInView';
import { View } from 'react-native';

export const FadeInView = ({ duration, fadesOut: _, ...view }: FadeInViewProps) => (
  <View ref={useAnimation({ opacity: [0, 1] }, duration)} {...view} />
);
