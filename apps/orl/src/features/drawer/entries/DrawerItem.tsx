import { Colors } from '@orl/base/theme/Colors';
import { Fonts } from '@orl/base/theme/Fonts';
import { Tones } from '@orl/base/theme/Tones';
import { Button } from '@orl/kit/Button';
import type { IconName } from '@orl/kit/icon/glyphs';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props {
  title: string;
  iconStart?: IconName;
  iconEnd?: IconName;
  onPress: () => void;
  disabled?: boolean;
  /** It heads a group that is open. */
  expanded?: boolean;
  /** It leads out of the app. */
  externalRedirection?: boolean;
}

export const DrawerItem = memo(
  ({
    title,
    iconStart,
    iconEnd,
    onPress,
    disabled,
    expanded = false,
    externalRedirection = false,
  }: Props) => {
    const color = expanded && styles.open;
    return (
      <View style={[styles.entry, expanded && styles.openEntry]}>
        <Button
          title={title}
          iconStart={iconStart}
          iconEnd={iconEnd}
          onPress={onPress}
          disabled={disabled}
          aria-expanded={iconEnd?.startsWith('chevron') ? expanded : undefined}
          style={[styles.row, expanded && styles.openRow]}
          textStyle={[
            styles.title,
            !externalRedirection && styles.wide,
            !!iconStart && styles.besideIcon,
            color,
          ]}
          iconStyle={[styles.icon, color]}
          iconEndStyle={[styles.iconEnd, color]}
        />
        {iconStart && !iconEnd && <View style={styles.line} />}
      </View>
    );
  },
);
DrawerItem.displayName = 'DrawerItem';

const styles = StyleSheet.create({
  entry: { marginHorizontal: 16 },
  openEntry: { marginTop: 12 },
  row: { justifyContent: 'flex-start', paddingVertical: 24 },
  openRow: { paddingVertical: 12 },
  title: { ...Fonts.weight500_16, lineHeight: 22, textAlign: 'left', color: Tones.ink },
  wide: { flex: 1 },
  besideIcon: { ...Fonts.weight500_18, marginLeft: 8 },
  icon: { fontSize: 24, color: 'black' },
  iconEnd: { fontSize: 16, color: 'black' },
  open: { color: Colors.primaryBrandingColor },
  line: { height: 1, backgroundColor: Tones.line },
});
