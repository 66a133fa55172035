import { useTheme } from '@vd/base/theme/ThemeProvider';
import { injectViewId } from '@vd/kit/injectViewId';
import { Text } from '@vd/kit/text/Text';
import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { BackButton, type BackButtonProps } from './BackButton';

export interface ToolbarProps {
  id?: string;
  onPressLeft?: BackButtonProps['onPress'];
  headerTitle?: string;
  iconGoBack?: BackButtonProps['icon'];
  iconStyle?: BackButtonProps['iconStyle'];
  style?: StyleProp<ViewStyle>;
}

/** The header of a screen that draws its own. */
export const Toolbar = memo(
  ({ id, onPressLeft, headerTitle, iconGoBack, iconStyle, style }: ToolbarProps) => {
    const { toolbarStyle, mainHeader } = useTheme();
    const { container, textContainer } = toolbarStyle;
    return (
      <View style={[container, style]} {...injectViewId(id)}>
        <BackButton
          id={id && `${id}-back-button`}
          onPress={onPressLeft}
          icon={iconGoBack}
          iconStyle={iconStyle}
        />
        {!!headerTitle && (
          <View style={textContainer}>
            <Text
              role="heading"
              type={Text.types.SubText1}
              numberOfLines={1}
              ellipsizeMode="clip"
              style={mainHeader.title}
            >
              {headerTitle}
            </Text>
          </View>
        )}
      </View>
    );
  },
);
Toolbar.displayName = 'Toolbar';
