import { Text } from '@tessel/text';
import { TextField } from '@tessel/text-field';
import { useTessel } from '@tessel/theme';
import { isRangeInputValid } from '@vd/kit/range-values';
import { useLocalize } from '@vd/shell/locale';
import { StyleSheet, View } from 'react-native';

interface Props {
  title: string;
  /** Both ends with "-" between them. */
  value: string;
  onValueChange: (value: string) => void;
  /** What may be typed at either end. */
  pattern?: RegExp;
}

/** A range whose ends are typed. It says when they are the wrong way round. */
export function RangeInputFilter({ title, value, onValueChange, pattern = /^\d*$/ }: Props) {
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  const [from = '', to = ''] = value.split('-');
  const isValid = isRangeInputValid(from, to);

  const fieldOf = (text: string, name: string, join: (typed: string) => string) => (
    <TextField error={!isValid} style={styles.end}>
      <TextField.TitleLayout>
        <TextField.TitleLayout.Title>{name}</TextField.TitleLayout.Title>
      </TextField.TitleLayout>
      <TextField.InputLayout>
        <TextField.InputLayout.Input
          aria-label={`${title}, ${name}`}
          keyboardType="number-pad"
          value={text}
          onChangeText={(typed) => {
            if (pattern.test(typed)) onValueChange(join(typed));
          }}
        />
      </TextField.InputLayout>
    </TextField>
  );

  return (
    <View style={{ gap: spacing('x2') }}>
      <View style={[styles.ends, { gap: spacing('x3') }]}>
        {fieldOf(from, formatMessage({ id: 'kit.minimum' }), (typed) => `${typed}-${to}`)}
        {fieldOf(to, formatMessage({ id: 'kit.maximum' }), (typed) => `${from}-${typed}`)}
      </View>
      {!isValid && (
        <Text typography="caption/xs" color="text/error/primary" aria-live="polite">
          {formatMessage({ id: 'kit.range_error' })}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ ends: { flexDirection: 'row' }, end: { flex: 1 } });
