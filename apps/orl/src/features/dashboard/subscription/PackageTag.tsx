import { Colors } from '@orl/base/theme/Colors';
import { Fonts } from '@orl/base/theme/Fonts';
import { Text } from '@orl/kit/Text';
import { StyleSheet, View } from 'react-native';
import { getSubscriptionTagStyle } from '../credits/shaping/getSubscriptionTagStyle';

/** The name of a package in the colour of its tier. */
export const PackageTag = ({ name }: { name: string }) => (
  <View style={[styles.tag, getSubscriptionTagStyle(name)]}>
    <Text style={styles.name}>{name}</Text>
  </View>
);

const styles = StyleSheet.create({
  tag: { flexShrink: 1, paddingHorizontal: 8, borderWidth: 2, borderRadius: 4 },
  name: { ...Fonts.weight500_14, color: Colors.white, textAlign: 'center' },
});
