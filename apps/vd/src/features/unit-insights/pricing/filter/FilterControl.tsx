/*
 * Draws a rounded, bordered button with the current value and a downward chevron, and hands each
 * press to the caller; it keeps no state, so the shown value changes only when the caller passes
 * another one.
 */
import { Icon } from '@tessel/icon';
import { ChevronDownSmallOutline } from '@tessel/icons';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { StyleSheet } from 'react-native';

interface FilterControlProps {
  /**
   * Not drawn as text: it is joined with the value as the accessible name, as in "Unit type: All
   * 1-Bed".
   */
  label: string;
  value: string;
  isDisabled: boolean;
  onPress: () => void;
}

/** A word of the sentence that can be changed. */
export function FilterControl({ label, value, isDisabled, onPress }: FilterControlProps) {
  const { spacing } = useTessel();
  return (
    <Surface.Pressable
      role="button"
      aria-label={`${label}: ${value}`}
      disabled={isDisabled}
      onPress={onPress}
      borderWidth={1}
      borderColor="border/active/secondary"
      borderRadius="full"
      style={[styles.control, { paddingHorizontal: spacing('x3') }, isDisabled && styles.disabled]}
    >
      <Text typography="label/s" style={styles.value}>
        {value}
      </Text>
      <Icon icon={ChevronDownSmallOutline} width={16} height={16} />
    </Surface.Pressable>
  );
}

const styles = StyleSheet.create({
  control: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 44 },
  value: { flexShrink: 1 },
  disabled: { opacity: 0.5 },
});
