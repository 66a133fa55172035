import { useTheme } from '@vd/base/theme/ThemeProvider';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { Text } from '@vd/kit/text/Text';
import { View } from 'react-native';

export function WarningBadge({ title }: { title: string }) {
  const { warningBadge } = useTheme();
  return (
    <View style={warningBadge.container}>
      <IconDeskora name={IconDeskora.icons.Warning} style={warningBadge.icon} />
      <Text type={Text.types.BodySmall1} style={warningBadge.title}>
        {title}
      </Text>
    </View>
  );
}
