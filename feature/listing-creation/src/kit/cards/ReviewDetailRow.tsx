import { Icon } from '@tessel/icon';
import type { TesselIcon } from '@tessel/icons';
import { Text } from '@tessel/text';
import { type ColorToken, useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';

interface ReviewIcon {
  icon: TesselIcon;
  iconColor: ColorToken;
}

export interface ReviewItem {
  key: string;
  value: string;
  icons?: readonly ReviewIcon[];
  subtext?: string;
  subtextColor?: ColorToken;
}

export interface ReviewSection {
  title: string;
  items: readonly ReviewItem[];
}

/** What an agent is to know before posting, with what it is about on the left. */
export function ReviewDetailRow({ title, items }: ReviewSection) {
  const { spacing } = useTessel();
  return (
    <View style={[styles.row, { gap: spacing('x3') }]}>
      <Text typography="body/s" color="text/active/secondary" style={styles.title}>
        {items.length > 0 ? title : `${title}    -`}
      </Text>
      {items.length > 0 && (
        <View style={[styles.items, { gap: spacing('x2') }]}>
          {items.map(({ key, ...item }) => (
            <Item key={key} {...item} />
          ))}
        </View>
      )}
    </View>
  );
}

const Item = ({
  value,
  icons = [],
  subtext,
  subtextColor = 'text/active/secondary',
}: Omit<ReviewItem, 'key'>) => (
  <View>
    <View style={[styles.row, styles.line, { gap: useTessel().spacing('x1') }]}>
      {icons.map(({ icon, iconColor }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: an icon is known by its place alone
        <Icon key={index} icon={icon} color={iconColor} width={16} height={16} />
      ))}
      <Text typography="label/m">{value}</Text>
    </View>
    {subtext && (
      <Text typography="body/xs" color={subtextColor}>
        {subtext}
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  line: { alignItems: 'center' },
  title: { flex: 1 },
  items: { flex: 2 },
});
