import type { IconName } from '@vd/base/constants/Icons';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { Text } from '@vd/kit/text/Text';
import type { TouchableProps } from '@vd/kit/touchable/Touchable';
import { Touchable } from '@vd/kit/touchable/Touchable';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

export interface QuickFilterProps
  extends Pick<TouchableProps, 'id' | 'onPress' | 'accessibilityLabel'> {
  /** A count of 0 shows no title. */
  title?: string | number;
  iconName?: IconName;
  isActive?: boolean;
  isBold?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<TextStyle>;
  inactiveIconStyle?: StyleProp<TextStyle>;
}

/** A pill that switches or opens a filter. */
export function QuickFilter({
  id,
  accessibilityLabel,
  title,
  iconName,
  isActive = false,
  isBold = false,
  onPress,
  containerStyle,
  iconStyle,
  inactiveIconStyle,
}: QuickFilterProps) {
  const { quickFilter } = useTheme();
  return (
    <Touchable
      id={id}
      accessibilityLabel={accessibilityLabel}
      onPress={onPress}
      aria-selected={isActive}
      style={[quickFilter.container, containerStyle, !isActive && quickFilter.greyContainer]}
    >
      {iconName && (
        <IconDeskora
          id={id && `${id}-icon`}
          name={iconName}
          style={[
            quickFilter.icon,
            iconStyle,
            !isActive && [quickFilter.greyTitle, inactiveIconStyle],
          ]}
        />
      )}
      {!!title && (
        <Text
          id={id && `${id}-title`}
          type={Text.types.Button2}
          style={[
            quickFilter.title,
            isBold && quickFilter.boldTitle,
            !isActive && quickFilter.greyTitle,
          ]}
        >
          {title}
        </Text>
      )}
    </Touchable>
  );
}
