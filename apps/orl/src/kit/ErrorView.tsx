import { t } from '@orl/base/texts/t';
import { Tones } from '@orl/base/theme/Tones';
import { Icon } from '@orl/kit/icon/Icon';
import { EmptyState } from '@tessel/empty-state';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

interface Props {
  style?: StyleProp<ViewStyle>;
  title?: string;
  actionLabel: string;
  action: () => void;
}

/** Stands in the place of what could not be loaded. */
export const ErrorView = ({ style, title = t('error_title'), actionLabel, action }: Props) => (
  <EmptyState
    picture={<Icon iconName="warning" style={styles.icon} />}
    title={title}
    titleProps={{ role: 'alert' }}
    action={actionLabel}
    onAction={action}
    style={[styles.column, style]}
  />
);

const styles = StyleSheet.create({
  column: { justifyContent: 'center', padding: 24 },
  icon: { fontSize: 48, color: Tones.ink2 },
});
