import { Icon } from '@tessel/icon';
import { ChevronRightSmallOutline } from '@tessel/icons';
import { Text } from '@tessel/text';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { Pressable, StyleSheet, View } from 'react-native';
import type { FilterItem } from './mapTransactionHistoryToProps';

const stylesOf = oncePerTheme(({ spacing }) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing('x3'),
      paddingVertical: spacing('x2'),
    },
    texts: { flex: 1, gap: spacing('x1') },
    pressed: { opacity: 0.8 },
  }),
);

export function TransactionItem({
  title,
  count,
  caption,
  onPress,
}: FilterItem & { onPress?: () => void }) {
  const styles = stylesOf(useTessel());
  return (
    <Pressable
      accessibilityRole={onPress && 'button'}
      disabled={!onPress}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View style={styles.texts}>
        <Text typography="body/s">{title}</Text>
        {caption && (
          <Text typography="body/xxs" color="text/active/secondary">
            {caption}
          </Text>
        )}
      </View>
      <Text typography="label/m">{count}</Text>
      {onPress && <Icon icon={ChevronRightSmallOutline} />}
    </Pressable>
  );
}
