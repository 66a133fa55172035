import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FieldError } from './FieldError';

interface Props {
  title: string;
  /** Beside the title, such as that the field is optional. */
  note?: string;
  /** What is wrong. */
  error?: string;
  /** The test ids of the parts begin with it. */
  testID: string;
  children: ReactNode;
}

/** Choices side by side, beneath their name. */
export function FieldChoices({ title, note, error, testID, children }: Props) {
  const { spacing } = useTessel();
  return (
    <View style={{ gap: spacing('x3') }}>
      <View style={[styles.row, { gap: spacing('x1') }]}>
        <Text typography="label/s" testID={`${testID}-label`}>
          {title}
        </Text>
        {note && <Text typography="label/xs">{note}</Text>}
      </View>
      <View style={[styles.row, { gap: spacing('x2') }]}>{children}</View>
      {error && <FieldError testID={`${testID}-input-error-message`}>{error}</FieldError>}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap' } });
