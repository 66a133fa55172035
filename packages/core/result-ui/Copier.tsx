import { copyText } from '@platform/clipboard';
import { Divider } from '@tessel/divider';
import { Icon } from '@tessel/icon';
import { CopyOutline, ErrorWarningAlertFill } from '@tessel/icons';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';

const stylesOf = oncePerTheme(({ spacing }) =>
  StyleSheet.create({
    card: { padding: spacing('x4'), paddingTop: spacing('x5'), gap: spacing('x2') },
    heading: { flexDirection: 'row', alignItems: 'center', gap: spacing('x2') },
    holder: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center' },
    value: {
      flexDirection: 'row',
      alignItems: 'flex-end',
      maxWidth: '100%',
      gap: spacing('x2'),
    },
    id: { flexGrow: 1, flexShrink: 1, textAlign: 'justify' },
    copy: { bottom: 2 },
  }),
);

/** A text that one press copies. */
export function Copier({ title, id }: { title: string; id: string }) {
  const styles = stylesOf(useTessel());
  return (
    <Surface.Pressable
      onPress={() => copyText(id)}
      borderWidth={1}
      borderRadius="medium"
      style={styles.card}
    >
      <View style={styles.heading}>
        <Surface backgroundColor="fill/neutral/primary" borderRadius="full" style={styles.holder}>
          <Icon icon={ErrorWarningAlertFill} color="icon/error/primary" width={16} height={16} />
        </Surface>
        <Text typography="label/m">{title}</Text>
      </View>
      <Divider />
      <View style={styles.value}>
        <Text typography="body/xs" color="text/active/secondary" selectable style={styles.id}>
          {id}
        </Text>
        <View style={styles.copy}>
          <Icon icon={CopyOutline} width={16} height={16} />
        </View>
      </View>
    </Surface.Pressable>
  );
}
