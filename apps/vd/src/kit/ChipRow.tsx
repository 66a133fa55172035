import { Chip } from '@tessel/chip';
import { useTessel } from '@tessel/theme';
import { injectViewId } from '@vd/kit/injectViewId';
import type { Option } from '@vd/kit/selection-list/options';
import { StyleSheet, View } from 'react-native';

interface Props {
  options: readonly Option[];
  codes: readonly string[];
  onPress: (code: string) => void;
}

/** The options of a criterion, side by side. */
export const ChipRow = ({ options, codes, onPress }: Props) => (
  <View style={[styles.row, { gap: useTessel().spacing('x2') }]}>
    {options.map(({ code, description }, index) => (
      <Chip
        key={code}
        active={codes.includes(code)}
        onPress={() => onPress(code)}
        {...injectViewId(`chip-option-${index}`)}
      >
        <Chip.Text>{description}</Chip.Text>
      </Chip>
    ))}
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap' } });
