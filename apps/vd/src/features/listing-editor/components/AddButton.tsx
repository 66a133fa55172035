/*
 * Draws a pressable tile with a plus icon and a title, whose look comes from the theme and whose
 * press goes straight to the caller.
 */
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { Text } from '@vd/kit/text/Text';
import type { TouchableProps } from '@vd/kit/touchable/Touchable';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { StyleSheet } from 'react-native';

export interface AddButtonProps extends Pick<TouchableProps, 'id' | 'onPress'> {
  title: string;
  /**
   * Takes the theme's video container for the tile. Otherwise the tile grows to fill its parent
   * along the main axis.
   */
  isMediaVideo?: boolean;
}

// As high as the pictures beside it.
const styles = StyleSheet.create({ tile: { flexGrow: 1 } });

/** The tile with which an agent begins to add photos, videos or tours. */
export function AddButton({ id, title, onPress, isMediaVideo }: AddButtonProps) {
  // An id of `add` goes to the tile and `add-title` to its text. Without an id neither gets one.
  const { addButton } = useTheme();
  return (
    <Touchable
      id={id}
      accessibilityRole="button"
      activeOpacity={0.7}
      onPress={onPress}
      style={[addButton.container, isMediaVideo ? addButton.videoContainer : styles.tile]}
    >
      <IconDeskora name={IconDeskora.icons.PlusCircledOutlined} style={addButton.icon} />
      <Text type={Text.types.BodyBold1} id={id && `${id}-title`} style={addButton.title}>
        {title}
      </Text>
    </Touchable>
  );
}
