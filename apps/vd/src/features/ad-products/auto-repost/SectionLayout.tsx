import { useAdProductStyles } from '@vd/domain/listing/products/styles';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { injectViewId } from '@vd/kit/injectViewId';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';
import type { PropsWithChildren } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

interface Props extends PropsWithChildren {
  id: string;
  title?: string;
  /** Leads on, at the end of the title's line. */
  accessoryButtonTitle?: string;
  accessoryButtonDisabled?: boolean;
  onAccessoryButtonPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
}

/** A part of a plan, under its title. */
export function SectionLayout({
  id,
  title,
  accessoryButtonTitle,
  accessoryButtonDisabled,
  onAccessoryButtonPress,
  containerStyle,
  titleStyle,
  children,
}: Props) {
  const { autoRepost: styles } = useAdProductStyles();
  return (
    <View style={[styles.section, containerStyle]} {...injectViewId(`${id}-container`)}>
      <View style={styles.sectionHeader}>
        {!!title && (
          <Text id={`${id}-title`} type={Text.types.H5} style={titleStyle}>
            {title}
          </Text>
        )}
        {!!accessoryButtonTitle && (
          <Touchable
            id={`${id}-accessory-cta`}
            disabled={accessoryButtonDisabled}
            hitSlop={12}
            onPress={onAccessoryButtonPress}
            style={styles.accessory}
          >
            <Text id={`${id}-accessory-text`} type={Text.types.BodyBold2}>
              {accessoryButtonTitle}
            </Text>
            <IconDeskora
              id={`${id}-accessory-icon`}
              name={IconDeskora.icons.ChevronRight}
              style={styles.accessoryIcon}
            />
          </Touchable>
        )}
      </View>
      {children}
    </View>
  );
}
