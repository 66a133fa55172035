import { Surface } from '@tessel/surface';
import type { PropsWithChildren } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** The frame of a module. */
export const Card = ({ children, style }: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) => (
  <Surface
    backgroundColor="fill/neutral/secondary"
    borderColor="border/active/primary"
    borderWidth={1}
    borderRadius="medium"
    elevation="soft/down/small"
    style={style}
  >
    {children}
  </Surface>
);
