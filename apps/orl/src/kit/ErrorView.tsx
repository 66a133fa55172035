import { t } from '@orl/base/texts/t';
import { Fonts } from '@orl/base/theme/Fonts';
import { Tones } from '@orl/base/theme/Tones';
import { Button } from '@orl/kit/Button';
import { Icon } from '@orl/kit/icon/Icon';
import { Text } from '@orl/kit/Text';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface Props {
  style?: StyleProp<ViewStyle>;
  title?: string;
  actionLabel: string;
  action: () => void;
}

/** Stands in the place of what could not be loaded. */
export const ErrorView = ({ style, title = t('error_title'), actionLabel, action }: Props) => (
  <View style={[styles.column, style]}>
    <Icon iconName="warning" style={styles.icon} />
    <Text style={styles.title}>{title}</Text>
    <Button.Outlined title={actionLabel} onPress={action} />
  </View>
);

const styles = StyleSheet.create({
  column: { alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 },
  icon: { fontSize: 48, color: Tones.ink2 },
  title: { ...Fonts.weight500_16, color: Tones.ink, textAlign: 'center' },
});
