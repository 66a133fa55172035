import { Icon, Text } from '@orl/kit';
import type { IconName } from '@orl/kit/icon';
import { Colors, Fonts } from '@orl/shell/theme';
import { StyleSheet, View } from 'react-native';

interface Props {
  iconName: IconName;
  title: string;
  description: string;
}

export const GenericErrorView = ({ iconName, title, description }: Props) => (
  <View style={styles.column}>
    <Icon iconName={iconName} style={styles.icon} />
    <Text style={styles.title}>{title}</Text>
    <Text style={styles.description}>{description}</Text>
  </View>
);

const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  icon: { fontSize: 40, marginBottom: 16, color: Colors.text01 },
  title: { ...Fonts.weight500_16, color: Colors.text01, lineHeight: 22, marginBottom: 4 },
  description: { ...Fonts.weight300_14, color: Colors.text01, lineHeight: 22 },
});
