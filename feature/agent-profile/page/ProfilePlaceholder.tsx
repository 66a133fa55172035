import { Placeholder } from '@tessel/placeholder';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { coverSize } from '../sections/cover/display/coverSize';

const stylesOf = oncePerTheme(({ spacing }) =>
  StyleSheet.create({
    agent: { flexDirection: 'row', gap: spacing('x4'), padding: spacing('x4') },
    lines: { flex: 1, gap: spacing('x3') },
    section: { padding: spacing('x4'), gap: spacing('x3') },
  }),
);

/** The cover, the agent and a first section, before anybody knows what is in them. */
export function ProfilePlaceholder() {
  const styles = stylesOf(useTessel());
  const { width } = useWindowDimensions();
  return (
    <View>
      <Placeholder {...coverSize(width)} style={{ borderRadius: 0 }} />
      <View style={styles.agent}>
        <Placeholder width={112} height={112} />
        <View style={styles.lines}>
          <Placeholder height={28} borderRadius="small" />
          <Placeholder width="80%" height={20} borderRadius="small" />
          <Placeholder width="50%" height={16} borderRadius="small" />
        </View>
      </View>
      <View style={styles.section}>
        <Placeholder width="50%" height={24} borderRadius="small" />
        <Placeholder height={72} borderRadius="small" />
      </View>
    </View>
  );
}
