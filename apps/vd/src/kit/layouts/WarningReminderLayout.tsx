import { useTheme } from '@vd/base/theme/ThemeProvider';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { boldMarkup } from '@vd/kit/text/boldMarkup';
import { Text } from '@vd/kit/text/Text';
import { type StyleProp, View, type ViewStyle } from 'react-native';

export interface WarningReminderLayoutProps {
  /** May mark a bold stretch with `<b>` and `</b>`. */
  title: string;
  containerStyle?: StyleProp<ViewStyle>;
}

export function WarningReminderLayout({ title, containerStyle }: WarningReminderLayoutProps) {
  const { listHeaderAdCreditsInfo: styles } = useTheme();
  // From the first mark of a line to its last, plain words between two stretches included.
  const bold = { ...boldMarkup(styles.boldText), pattern: /<b>.*<\/b>/ };
  return (
    <View style={[styles.expandedDescriptionContainer, containerStyle]}>
      <IconDeskora name={IconDeskora.icons.WarningOutlined} style={styles.expandedWarningIcon} />
      <Text
        type={Text.types.Button}
        isParsedText
        parsedTextProps={{ parse: [bold] }}
        style={styles.expandedDesctiption}
      >
        {title}
      </Text>
    </View>
  );
}
