import { Text } from '@orl/kit';
import { Colors, Fonts } from '@orl/shell/theme';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface Insight {
  title: string;
  description?: string | null;
}

interface Props {
  listDataArray?: Insight[];
  containerStyle?: StyleProp<ViewStyle>;
}

export const InsightsList = ({ listDataArray = [], containerStyle }: Props) => (
  <View style={[styles.list, containerStyle]}>
    {listDataArray.map(({ title, description }) => (
      <View key={title}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.description}>{description || 'N/A'}</Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  list: { gap: 24 },
  title: { ...Fonts.weight300_14, color: Colors.badgeGray, lineHeight: 20 },
  description: { ...Fonts.weight500_16, color: Colors.text01, lineHeight: 24, marginTop: 4 },
});
