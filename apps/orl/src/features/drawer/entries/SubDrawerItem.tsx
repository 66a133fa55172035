import { Fonts } from '@orl/base/theme/Fonts';
import { Tones } from '@orl/base/theme/Tones';
import { Icon } from '@orl/kit/icon/Icon';
import { Text } from '@orl/kit/Text';
import { Touchable } from '@orl/kit/Touchable';
import { memo } from 'react';
import { StyleSheet } from 'react-native';

interface Props {
  title: string;
  onPress: () => void;
  /** It stays in the app. */
  withoutIcon?: boolean;
}

export const SubDrawerItem = memo(({ title, onPress, withoutIcon = false }: Props) => (
  <Touchable onPress={onPress} style={styles.row}>
    <Text style={styles.title}>{title}</Text>
    {!withoutIcon && <Icon iconName="external_link" style={styles.icon} />}
  </Touchable>
));
SubDrawerItem.displayName = 'SubDrawerItem';

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 16,
    marginBottom: 12,
    paddingVertical: 12,
  },
  title: {
    ...Fonts.weight300_18,
    lineHeight: 22,
    marginLeft: 40,
    marginRight: 8,
    color: Tones.ink,
  },
  icon: { fontSize: 20, color: Tones.ink2 },
});
