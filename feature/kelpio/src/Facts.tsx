import { Divider } from '@tessel/divider';
import { Text } from '@tessel/text';
import { shrinking } from '@tessel/text/shrinking';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';

const stylesOf = oncePerTheme(({ spacing }) => {
  const gap = spacing('x2');
  return StyleSheet.create({
    box: { overflow: 'hidden' },
    // The divider before the first fact of a line lies outside of the box.
    line: { flexDirection: 'row', flexWrap: 'wrap', marginLeft: -gap - 1 },
    fact: { flexDirection: 'row', alignItems: 'center', gap, paddingRight: gap, maxWidth: '100%' },
    divider: { height: 12, alignSelf: 'center' },
  });
});

/** Short texts about one thing in a line that wraps. Those that are missing are left out. */
export function Facts({ facts }: { facts: (string | false | null | undefined)[] }) {
  const styles = stylesOf(useTessel());
  return (
    <View style={styles.box}>
      <View style={styles.line}>
        {facts.map(
          (fact) =>
            fact && (
              <View key={fact} style={styles.fact}>
                <Divider isVertical style={styles.divider} />
                <Text typography="body/xs" color="text/active/secondary" style={shrinking}>
                  {fact}
                </Text>
              </View>
            ),
        )}
      </View>
    </View>
  );
}
