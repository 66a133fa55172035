import { Icon } from '@tessel/icon';
import { CheckRadioCircleCheckboxCheckCheckmarkConfirmFill } from '@tessel/icons';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { Pressable, StyleSheet } from 'react-native';

interface Props {
  label: string;
  selected?: boolean;
  onPress: () => void;
}

export function AreaItem({ label, selected, onPress }: Props) {
  const { spacing } = useTessel();
  return (
    <Pressable
      role="button"
      aria-selected={selected}
      onPress={onPress}
      style={[styles.row, { gap: spacing('x3'), paddingHorizontal: spacing('x4') }]}
    >
      <Text typography="body/s" style={styles.label}>
        {label}
      </Text>
      {selected && (
        <Icon icon={CheckRadioCircleCheckboxCheckCheckmarkConfirmFill} color="icon/brand/red" />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 48 },
  label: { flex: 1 },
});
