import { Icon } from '@tessel/icon';
import type { TesselIcon } from '@tessel/icons';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { injectViewId } from '@vd/kit/injectViewId';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

export interface FloatingBarItem {
  /** No two items of a bar may have the same. */
  text: string;
  icon: TesselIcon;
  /** Leaves the item out. */
  disabled?: boolean;
}

interface Props<Item> {
  content: readonly Item[];
  /** Gives each item what a press on it does. */
  onPress?: (item: Item, index: number) => () => void;
  /** Says where on the screen the bar floats. */
  style?: StyleProp<ViewStyle>;
}

export const FLOATING_BAR_HEIGHT = 60;

/** The main actions of a screen, over its content. */
export function FloatingBar<Item extends FloatingBarItem>({
  content,
  onPress,
  style,
}: Props<Item>) {
  const { spacing } = useTessel();
  return (
    <Surface
      backgroundColor="fill/neutral/quaternary"
      borderRadius="full"
      style={[styles.bar, { paddingHorizontal: spacing('x2') }, style]}
    >
      {content.map(
        (item, index) =>
          !item.disabled && (
            <Surface.Pressable
              key={item.text}
              accessibilityRole="button"
              borderRadius="full"
              backgroundColor={({ pressed }) =>
                pressed ? 'fill/transparency/primaryWhite' : undefined
              }
              onPress={onPress?.(item, index)}
              style={[styles.item, { paddingHorizontal: spacing('x3') }]}
              {...injectViewId(`floating-bar-CTA-${item.text}`)}
            >
              <Icon icon={item.icon} color="icon/static/primary" />
              <Text typography="body/xxs" color="text/static/primary" numberOfLines={1}>
                {item.text}
              </Text>
            </Surface.Pressable>
          ),
      )}
    </Surface>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', zIndex: 2, flexDirection: 'row', alignSelf: 'center' },
  item: {
    minWidth: 80,
    minHeight: FLOATING_BAR_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
