import { Icon } from '@tessel/icon';
import type { TesselIcon } from '@tessel/icons';
import type { IconName } from '@vd/base/constants/Icons';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { Text } from '@vd/kit/text/Text';
import type { TouchableProps } from '@vd/kit/touchable/Touchable';
import { Touchable } from '@vd/kit/touchable/Touchable';
import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

export interface ItemMenuProps extends Pick<TouchableProps, 'onPress' | 'disabled'> {
  id?: string;
  title: string;
  iconName?: IconName;
  iconStyle?: StyleProp<TextStyle>;
  /** Of the arrow. */
  iconColor?: string;
  tesselIcon?: TesselIcon;
  textStyle?: StyleProp<TextStyle>;
  viewStyle?: StyleProp<ViewStyle>;
  /** A word, or any element in its place. */
  tag?: ReactNode;
  showTag?: boolean;
  subDescription?: string;
  subDescriptionStyle?: StyleProp<TextStyle>;
  showNextIndicator?: boolean;
  showPointIcon?: boolean;
}

/** A line of a menu, as in settings. */
export function ItemMenu({
  id,
  title,
  onPress,
  disabled,
  iconName,
  iconStyle,
  iconColor,
  tesselIcon,
  textStyle,
  viewStyle,
  tag,
  showTag,
  subDescription,
  subDescriptionStyle,
  showNextIndicator,
  showPointIcon,
}: ItemMenuProps) {
  const { moreScreenStyle, nextIndicator, itemMenu } = useTheme();
  const idOf = (part: string) => id && `${id}-${part}`;
  return (
    <Touchable
      id={id}
      accessibilityRole="button"
      disabled={disabled}
      onPress={onPress}
      style={viewStyle ?? moreScreenStyle.menuItem}
    >
      {iconName && (
        <IconDeskora
          id={idOf('icon')}
          name={iconName}
          style={[moreScreenStyle.menuItemIcon, iconStyle]}
        />
      )}
      {tesselIcon && <Icon icon={tesselIcon} width={20} height={20} />}
      <Text id={idOf('title')} style={textStyle ?? moreScreenStyle.menuItemTitle}>
        {title}
      </Text>
      {showTag && typeof tag === 'string' && tag && (
        <View style={itemMenu.tagContainer}>
          <Text id={idOf('tag')} style={itemMenu.tagText}>
            {tag}
          </Text>
        </View>
      )}
      {showTag && typeof tag !== 'string' && tag}
      {showNextIndicator && !disabled && (
        <View style={moreScreenStyle.moreIndicator}>
          {!!subDescription && (
            <Text
              id={idOf('sub-description')}
              type={Text.types.SectionLabel}
              style={[moreScreenStyle.subDescription, subDescriptionStyle]}
            >
              {subDescription}
            </Text>
          )}
          <IconDeskora
            id={idOf('arrow-icon')}
            name={IconDeskora.icons.ArrowRight}
            size={16}
            color={iconColor ?? nextIndicator.indicatorColor}
          />
        </View>
      )}
      {showPointIcon && (
        <View style={moreScreenStyle.moreIndicator}>
          <IconDeskora
            id={idOf('point-icon')}
            name={IconDeskora.icons.Dot}
            style={itemMenu.pointIcon}
          />
        </View>
      )}
    </Touchable>
  );
}
