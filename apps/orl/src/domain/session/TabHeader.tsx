/*
 * Draws the header row of a tab, with the menu button and a title cut to one line. The inset is
 * added as padding and not as margin, so the white background reaches up behind the status bar.
 * Through MenuButton it needs TrendwellProvider above it, and mounting it asks for the unread
 * count.
 */
import { Colors } from '@orl/base/theme/Colors';
import { Fonts } from '@orl/base/theme/Fonts';
import { Tones } from '@orl/base/theme/Tones';
import { Text } from '@orl/kit/Text';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MenuButton } from './MenuButton';

/** The top of a tab, below the phone's own bar: the menu, and what the tab is. */
export function TabHeader({ title }: { title: string }) {
  // Differs between phones, so it cannot be part of the static styles.
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingTop: top }]}>
      <MenuButton />
      <Text role="heading" numberOfLines={1} style={styles.title}>
        {title}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 4,
    borderBottomWidth: 1,
    borderBottomColor: Tones.line,
    backgroundColor: Colors.white,
  },
  title: { ...Fonts.weight500_20, color: Tones.ink, flex: 1, marginVertical: 16, marginLeft: 4 },
});
