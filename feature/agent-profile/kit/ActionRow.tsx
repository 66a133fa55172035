import { useNoticesAbove } from '@core/notices';
import type { TesselIcon } from '@tessel/icons';
import { StyleSheet, View } from 'react-native';
import { IconLabelButton } from './IconLabelButton';

export interface MediaAction {
  icon: TesselIcon;
  label: string;
  onPress: () => void;
  disabled?: boolean;
}

/** What can be done with the photo above. The actions share the width. */
export const ActionRow = ({ actions }: { actions: MediaAction[] }) => (
  <View {...useNoticesAbove()} style={styles.row}>
    {actions.map((action) => (
      <IconLabelButton key={action.label} {...action} style={styles.action} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
  action: { flex: 1, paddingHorizontal: 4 },
});
