import { Chip } from '@tessel/chip';
import type { IconName } from '@vd/base/constants/Icons';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { injectViewId } from '@vd/kit/injectViewId';
import type { TouchableProps } from '@vd/kit/touchable/Touchable';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

export interface QuickFilterProps
  extends Pick<TouchableProps, 'id' | 'onPress' | 'accessibilityLabel'> {
  /** A count of 0 shows no title. */
  title?: string | number;
  iconName?: IconName;
  isActive?: boolean;
  /** Dark, as what narrows the list. Off for what only says how it is. */
  isOn?: boolean;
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
  isOn = isActive,
  isBold = false,
  onPress,
  containerStyle,
  iconStyle,
  inactiveIconStyle,
}: QuickFilterProps) {
  const { quickFilter } = useTheme();
  return (
    <Chip
      active={isOn}
      aria-selected={isActive}
      aria-label={accessibilityLabel}
      onPress={onPress}
      style={[quickFilter.container, containerStyle, !isActive && quickFilter.greyContainer]}
      {...injectViewId(id)}
    >
      {iconName && (
        <IconDeskora
          id={id && `${id}-icon`}
          name={iconName}
          style={[
            quickFilter.icon,
            isOn && quickFilter.onIcon,
            iconStyle,
            !isActive && inactiveIconStyle,
          ]}
        />
      )}
      {!!title && (
        <Chip.Text
          typography={isBold ? 'caption/m' : 'body/xs'}
          {...injectViewId(id && `${id}-title`)}
        >
          {title}
        </Chip.Text>
      )}
    </Chip>
  );
}
