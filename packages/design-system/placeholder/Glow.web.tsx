import { useAnimation } from '@platform/browser';
import { View, type ViewProps } from 'react-native';

const glow = { opacity: [0.5, 0.2, 0.5] };
const cycle = { duration: 2000, iterations: Number.POSITIVE_INFINITY };

export const Glow = (view: ViewProps) => <View ref={useAnimation(glow, cycle)} {...view} />;
