import type { IconName } from '@vd/base/constants/Icons';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { injectViewId } from '@vd/kit/injectViewId';
import type { ParsedTextProps } from '@vd/kit/text/ParsedText';
import { Text } from '@vd/kit/text/Text';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

export interface WarningBulkProps {
  id?: string;
  title?: string;
  /** A text, or one for each paragraph. */
  description?: string | readonly string[];
  descriptionParsedTextProps?: ParsedTextProps;
  tip?: { text: string; icon?: IconName; onPress?: () => void };
  /** With a border in place of a background. */
  outlined?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  titleContainerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  iconStyle?: StyleProp<TextStyle>;
}

/** Warns of something that concerns many listings or a whole product, and tells a way out. */
export function WarningBulk({
  id,
  title,
  description = [],
  descriptionParsedTextProps,
  tip,
  outlined,
  containerStyle,
  titleContainerStyle,
  titleStyle,
  iconStyle,
}: WarningBulkProps) {
  const { warningBulk } = useTheme();
  return (
    <View
      style={[warningBulk.container, outlined && warningBulk.outlinedContainer, containerStyle]}
      {...injectViewId(id)}
    >
      {!!title && (
        <View style={[warningBulk.titleContainer, titleContainerStyle]}>
          <IconDeskora
            name={IconDeskora.icons.WarningOutlined}
            style={[warningBulk.icon, iconStyle]}
          />
          <Text id={id && `${id}-title`} style={[warningBulk.title, titleStyle]}>
            {title}
          </Text>
        </View>
      )}
      {[description].flat().map((paragraph) => (
        <Text
          key={paragraph}
          isParsedText
          parsedTextProps={descriptionParsedTextProps}
          style={warningBulk.description}
        >
          {paragraph}
        </Text>
      ))}
      {tip && (
        <Text
          id={id && `${id}-tip`}
          type={Text.types.BodyBold4}
          onPress={tip.onPress}
          style={warningBulk.tipText}
        >
          {tip.icon && (
            <>
              <IconDeskora name={tip.icon} style={warningBulk.tipIcon} />
              {'  '}
            </>
          )}
          {tip.text}
        </Text>
      )}
    </View>
  );
}
