import { Divider } from '@tessel/divider';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';

/** A field below its title. */
export const FieldFrame = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <View style={{ gap: useTessel().spacing('x3') }}>
    <Text typography="label/m">{title}</Text>
    {children}
    <Divider />
  </View>
);
