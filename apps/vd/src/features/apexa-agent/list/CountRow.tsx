import { IconDeskora } from '@vd/kit/icon-font';
import { Text } from '@vd/kit/text';
import type { IconName } from '@vd/shell/constants/Icons';
import { themedStyles } from '@vd/shell/theme/themedStyles';
import { StyleSheet, View } from 'react-native';

/** A fact on the card of a slot. */
export function CountRow({ icon, children }: { icon: IconName; children: string }) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <IconDeskora name={icon} style={styles.icon} />
      <Text type={Text.types.BodyRegular3} style={styles.text}>
        {children}
      </Text>
    </View>
  );
}

const useStyles = themedStyles(({ colors, row, icon }) =>
  StyleSheet.create({
    row: { ...row, gap: 4 },
    icon: icon(14, colors.textThird),
    text: { flexShrink: 1 },
  }),
);
