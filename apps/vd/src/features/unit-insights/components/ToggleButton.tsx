/*
 * Draws two words side by side in a pill and marks one of them as the choice. It keeps no state:
 * the parent passes `active`, hears of a press through `toggle` and decides what changes.
 */
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { StyleSheet } from 'react-native';

interface ToggleButtonProps {
  /**
   * Has to differ from `suffix`, since the word itself is the React key and all that `toggle` is
   * told.
   */
  prefix: string;
  suffix: string;
  /** Whether the side of `prefix` is. */
  active: boolean;
  /** Told the label that was pressed. */
  toggle: (label: string) => void;
}

/** Two words of which one holds. */
export function ToggleButton({ prefix, suffix, active, toggle }: ToggleButtonProps) {
  const { spacing } = useTessel();
  return (
    <Surface
      role="radiogroup"
      backgroundColor="fill/neutral/primary"
      borderRadius="full"
      style={styles.pill}
    >
      {[prefix, suffix].map((label, index) => {
        // With `active` true index 0 matches and the prefix is lit; with false it is index 1,
        // because false equals false there.
        const isActive = active === (index === 0);
        return (
          <Surface.Pressable
            key={label}
            role="radio"
            aria-checked={isActive}
            hitSlop={{ top: 10, bottom: 10 }}
            backgroundColor={isActive ? 'fill/active/tertiary' : undefined}
            borderRadius="full"
            onPress={() => toggle(label)}
            style={{ paddingHorizontal: spacing('x3'), paddingVertical: spacing('x1') }}
          >
            <Text
              typography="label/xs"
              color={isActive ? 'text/active/tertiary' : 'text/inactive/primary'}
            >
              {label}
            </Text>
          </Surface.Pressable>
        );
      })}
    </Surface>
  );
}

const styles = StyleSheet.create({
  pill: { flexDirection: 'row', alignSelf: 'flex-start' },
});
