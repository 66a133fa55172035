import { Text, type TextProps } from '@tessel/text';
import { shrinking } from '@tessel/text/shrinking';
import { useTessel, withStaticProperties } from '@tessel/theme';
import { memo, useContext } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { errorRole } from './errorRole';
import { useTextField } from './TextFieldProvider';
import { helpTextColor } from './textFieldColors';

const HelperRow = ({ style, ...view }: ViewProps) => (
  <View {...view} style={[styles.row, { gap: useTessel().spacing('x2') }, style]} />
);
HelperRow.displayName = 'TextField.HelperLayout';

const HelpText = memo(({ style, ...text }: TextProps) => {
  const field = useTextField();
  const role = useContext(errorRole);
  return (
    <Text
      typography="caption/xs"
      color={helpTextColor(field)}
      role={field.error ? role : undefined}
      {...text}
      style={[shrinking, style]}
    />
  );
});
HelpText.displayName = 'TextField.HelperLayout.HelpText';

function Counter(text: TextProps) {
  const field = useTextField();
  return (
    <Text typography="caption/xs" color={helpTextColor(field)} {...text}>
      {`${field.currentLength ?? 0}/${field.maxLength ?? 0}`}
    </Text>
  );
}
Counter.displayName = 'TextField.HelperLayout.Counter';

/** The row beneath the input. */
export const HelperLayout = withStaticProperties(HelperRow, { HelpText, Counter });

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between' },
});
