import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { injectViewId } from '@vd/kit/test-ids';
import type { ReactNode } from 'react';
import { View } from 'react-native';

export interface MediaCardContentProps {
  title?: string;
  subtitle?: string;
  children?: ReactNode;
}

export function MediaCardContent({ title, subtitle, children }: MediaCardContentProps) {
  const { spacing } = useTessel();
  return (
    <View style={{ gap: spacing('x3'), padding: spacing('x4') }}>
      <View style={{ gap: spacing('x1') }}>
        {!!title && (
          <Text {...injectViewId('media-card-title')} typography="label/l" numberOfLines={1}>
            {title}
          </Text>
        )}
        {!!subtitle && (
          <Text {...injectViewId('media-card-subtitle')} typography="label/xs" numberOfLines={2}>
            {subtitle}
          </Text>
        )}
      </View>
      {children}
    </View>
  );
}
