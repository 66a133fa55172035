import type { IconName } from '@vd/base/constants/Icons';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import type { ParsedTextProps } from '@vd/kit/text/ParsedText';
import { Text } from '@vd/kit/text/Text';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

export interface InlineAlertsProps {
  id?: string;
  icon: IconName;
  detail: string;
  sub?: string;
  parsedTextProps?: ParsedTextProps;
  containerStyles?: StyleProp<ViewStyle>;
  contentDetailStyles?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<TextStyle>;
  textDetailStyles?: StyleProp<TextStyle>;
  textSubStyles?: StyleProp<TextStyle>;
}

/** A notice inside a screen. */
export function InlineAlerts({
  id,
  icon,
  detail,
  sub,
  parsedTextProps,
  containerStyles,
  contentDetailStyles,
  iconStyle,
  textDetailStyles,
  textSubStyles,
}: InlineAlertsProps) {
  const { inlineAlertsStyle } = useTheme();
  return (
    <View style={[inlineAlertsStyle.container, containerStyles]}>
      <View style={[inlineAlertsStyle.contentDetail, contentDetailStyles]}>
        <IconDeskora name={icon} style={[inlineAlertsStyle.icon, iconStyle]} />
        <Text
          id={id && `${id}-alerts-detail`}
          style={[inlineAlertsStyle.textDetail, textDetailStyles]}
        >
          {detail}
        </Text>
      </View>
      {!!sub && (
        <Text
          id={id && `${id}-alerts-sub-detail`}
          isParsedText
          parsedTextProps={parsedTextProps}
          style={[inlineAlertsStyle.textSub, textSubStyles]}
        >
          {sub}
        </Text>
      )}
    </View>
  );
}
