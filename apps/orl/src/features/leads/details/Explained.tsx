import { useTestUtils } from '@orl/base/test-ids/useTestUtils';
import { Tones } from '@orl/base/theme/Tones';
import { Icon } from '@orl/kit/icon/Icon';
import { Touchable } from '@orl/kit/Touchable';
import { showDialog } from '@platform/dialogs';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props {
  /** Of the explanation. */
  title: string;
  message: string;
  testId?: string;
  /** The text that the explanation belongs to. */
  children: ReactNode;
}

/** A text with an icon that explains it. */
export function Explained({ title, message, testId = '', children }: Props) {
  const { injectTestId } = useTestUtils();
  return (
    <View style={styles.line}>
      {children}
      <Touchable
        aria-label={`About: ${title}`}
        hitSlop={14}
        onPress={() => showDialog({ title, message })}
        {...injectTestId(testId)}
      >
        <Icon iconName="Information" style={styles.icon} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  icon: { fontSize: 16, color: Tones.ink },
});
