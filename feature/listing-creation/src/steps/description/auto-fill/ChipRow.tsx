import { MultiChips } from '@tessel/selection';
import { useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';

interface Props {
  options: readonly string[];
  selected: readonly string[];
  onToggle: (option: string) => void;
  disabled?: boolean;
  testIDPrefix: string;
}

export function ChipRow({ options, selected, onToggle, disabled, testIDPrefix }: Props) {
  const { spacing } = useTessel();
  return (
    <View style={[styles.row, { gap: spacing('x2') }]}>
      {options.map((option) => (
        <MultiChips
          key={option}
          checked={selected.includes(option)}
          disabled={disabled}
          onSelectionChange={() => onToggle(option)}
          testID={`${testIDPrefix}-${option}`}
        >
          <MultiChips.Label>{option}</MultiChips.Label>
        </MultiChips>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap' } });
