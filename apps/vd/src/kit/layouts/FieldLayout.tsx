import { useTheme } from '@vd/base/theme/ThemeProvider';
import { Text } from '@vd/kit/text/Text';
import type { PropsWithChildren } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

export interface FieldLayoutProps extends PropsWithChildren {
  title?: string;
  subTitle?: string;
  /** Says beside the title that the field must be filled in. */
  requiredInfo?: string;
  error?: string;
  shouldShowError?: boolean;
  infoText?: string;
  rightInfoText?: string;
  footerInfoText?: string;
  errorFieldID?: string;
  rightInfoFieldID?: string;
  withBottomMargin?: boolean;
  style?: StyleProp<ViewStyle>;
  errorStyle?: StyleProp<TextStyle>;
}

/** A field of a form between its title and what is to be said of it. */
export function FieldLayout({
  title,
  subTitle,
  requiredInfo,
  error,
  shouldShowError = true,
  infoText,
  rightInfoText,
  footerInfoText,
  errorFieldID,
  rightInfoFieldID,
  withBottomMargin = false,
  style,
  errorStyle,
  children,
}: FieldLayoutProps) {
  const { fieldLayout } = useTheme();
  const hasError = shouldShowError && !!error;
  const errorText = hasError && fieldLayout.errorText;
  const leftText = (hasError || infoText) && (error || infoText);

  return (
    <View style={[withBottomMargin && fieldLayout.bottomMarginContainer, style]}>
      {!!title && (
        <View style={fieldLayout.titleContainer}>
          <Text type={Text.types.SectionLabel} style={fieldLayout.title}>
            {title}
            {!!subTitle && (
              <Text type={Text.types.BodyRegular3} style={fieldLayout.subTitle}>
                {`\n${subTitle}`}
              </Text>
            )}
          </Text>
          {!!requiredInfo && (
            <Text type={Text.types.CaptionWarningText} style={fieldLayout.requiredInfo}>
              {requiredInfo}
            </Text>
          )}
        </View>
      )}
      {children}
      {!!(leftText || rightInfoText) && (
        <View style={fieldLayout.infoContainer}>
          {!!leftText && (
            <Text
              id={errorFieldID}
              type={Text.types.BodyRegular3}
              style={[fieldLayout.info, errorText, errorStyle]}
            >
              {leftText}
            </Text>
          )}
          {!!rightInfoText && (
            <Text
              id={rightInfoFieldID}
              type={Text.types.BodyRegular3}
              style={[fieldLayout.infoRight, !leftText && fieldLayout.infoRightSingle, errorText]}
            >
              {rightInfoText}
            </Text>
          )}
        </View>
      )}
      {!!footerInfoText && (
        <Text type={Text.types.BodyRegular3} style={fieldLayout.info}>
          {footerInfoText}
        </Text>
      )}
    </View>
  );
}
