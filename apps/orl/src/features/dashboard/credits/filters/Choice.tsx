import { Icon, Text, Touchable } from '@orl/kit';
import { Colors, Fonts } from '@orl/shell/theme';
import { StyleSheet } from 'react-native';

interface Props {
  title: string;
  isChosen: boolean;
  onPress: () => void;
}

/** One of several, of which the agent chooses one. */
export const Choice = ({ title, isChosen, onPress }: Props) => (
  <Touchable role="radio" aria-checked={isChosen} onPress={onPress} style={styles.row}>
    <Icon iconName={isChosen ? 'radiobox_marked' : 'radiobox_blank'} style={styles.icon} />
    <Text style={styles.title}>{title}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 48 },
  icon: { fontSize: 24, color: Colors.visibility2nd },
  title: { ...Fonts.weight300_14, color: Colors.text },
});
