import { useTheme } from '@vd/base/theme/ThemeProvider';
import { Text } from '@vd/kit/text/Text';
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';

export interface MediaLayoutProps extends PropsWithChildren {
  title?: string;
}

/** A section of videos or tours. */
export function MediaLayout({ title, children }: MediaLayoutProps) {
  const { mediaLayout } = useTheme();
  return (
    <View style={mediaLayout.container}>
      <Text type={Text.types.SubText1} style={mediaLayout.title}>
        {title}
      </Text>
      {children}
    </View>
  );
}
