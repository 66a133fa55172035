import { Text } from '@tessel/text';
import { shrinking } from '@tessel/text/shrinking';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';
import { useTexts } from '../useTexts';

const LINES = [0, 1, 2, 3, 4, 5];

const stylesOf = oncePerTheme(({ color, spacing }) =>
  StyleSheet.create({
    block: { gap: spacing('x2'), paddingHorizontal: spacing('x4') },
    line: { flexDirection: 'row', gap: spacing('x2') },
    bullet: {
      width: 5,
      height: 5,
      marginTop: spacing('x2'),
      borderRadius: 5,
      backgroundColor: color('text/active/secondary'),
    },
  }),
);

/** What the numbers are, and what they are not. */
export function Disclaimer() {
  const styles = stylesOf(useTessel());
  const t = useTexts();
  return (
    <View testID="test-kelpio-disclaimer" style={styles.block}>
      <Text typography="label/m">{t('disclaimer.title')}</Text>
      {LINES.map((line) => (
        <View key={line} style={styles.line}>
          <View style={styles.bullet} />
          <Text typography="body/s" color="text/active/secondary" style={shrinking}>
            {t(`disclaimer.list.${line}`)}
          </Text>
        </View>
      ))}
    </View>
  );
}
