import { Colors } from '@orl/base/theme/Colors';
import { Fonts } from '@orl/base/theme/Fonts';
import { Tones } from '@orl/base/theme/Tones';
import { Text } from '@orl/kit/Text';
import { StyleSheet, View } from 'react-native';
import { getSubscriptionTagStyle } from '../credits/shaping/getSubscriptionTagStyle';

/** The name of a package in the colour of its tier. */
export function PackageTag({ name }: { name: string }) {
  const tag = getSubscriptionTagStyle(name);
  const isGold = tag.backgroundColor === Colors.packageTierB;
  return (
    <View style={[styles.tag, tag]}>
      <Text style={[styles.name, isGold && styles.onGold]}>{name}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  tag: { flexShrink: 1, paddingHorizontal: 8, borderWidth: 2, borderRadius: 4 },
  name: { ...Fonts.weight500_14, color: Colors.white, textAlign: 'center' },
  onGold: { color: Tones.ink },
});
