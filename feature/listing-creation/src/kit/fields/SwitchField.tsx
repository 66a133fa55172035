import { Switch } from '@tessel/selection';
import { StyleSheet } from 'react-native';
import type { Field } from './Field';
import { FieldFrame } from './FieldFrame';
import { useField } from './useField';

/** Something that holds for the listing or does not; at first it does not. */
export function SwitchField(options: Field<boolean>) {
  const { name, value, setValue, isEditable } = useField(options);
  return (
    <FieldFrame fieldName={options.field} hasError={false}>
      <Switch
        testID={`${options.testID}-switch`}
        checked={Boolean(value)}
        disabled={!isEditable}
        onCheckedChange={(isOn) => setValue(!isOn)}
        style={styles.switch}
      >
        <Switch.Label>{name}</Switch.Label>
      </Switch>
    </FieldFrame>
  );
}

const styles = StyleSheet.create({
  switch: { alignItems: 'center', paddingHorizontal: 0, paddingVertical: 0 },
});
