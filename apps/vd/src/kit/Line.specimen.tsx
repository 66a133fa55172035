import { Colors } from '@vd/base/theme/Colors';
import { Line } from '@vd/kit/Line';
import { StyleSheet, View } from 'react-native';

const color = Colors.java;

export const Types = () => (
  <View style={styles.column}>
    <Line color={color} />
    <Line type={Line.types.Dotted} height={2} color={color} />
    <Line type={Line.types.Dashed} color={color} />
    <Line type={Line.types.Dashed} size={5} color={color} />
  </View>
);

const styles = StyleSheet.create({ column: { gap: 16 } });
