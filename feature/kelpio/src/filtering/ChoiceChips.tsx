import { SingleChips } from '@tessel/selection';
import { useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';

interface Props<Value extends string> {
  choices: { value: Value; label: string }[];
  value?: Value;
  onChange: (value: Value) => void;
}

/** One of them is always chosen; "any" is the way back. */
export function ChoiceChips<Value extends string>({ choices, value, onChange }: Props<Value>) {
  const { spacing } = useTessel();
  return (
    <SingleChips<Value> value={value} onSelectionChange={(change) => onChange(change.value)}>
      <View style={[styles.row, { gap: spacing('x2') }]}>
        {choices.map((choice) => (
          <SingleChips.View key={choice.value} value={choice.value}>
            <SingleChips.View.Label>{choice.label}</SingleChips.View.Label>
          </SingleChips.View>
        ))}
      </View>
    </SingleChips>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap' } });
