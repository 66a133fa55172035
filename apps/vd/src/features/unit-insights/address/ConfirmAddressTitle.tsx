import { TextField } from '@tessel/text-field';
import { useLocalize } from '@vd/shell/locale';
import { StyleSheet } from 'react-native';

export function ConfirmAddressTitle() {
  const { formatMessage } = useLocalize();
  return (
    <TextField>
      <TextField.TitleLayout style={styles.lines}>
        <TextField.TitleLayout.Title>
          {formatMessage({ id: 'unit_insights.confirm_address_screen.title' })}
        </TextField.TitleLayout.Title>
        <TextField.TitleLayout.Subtitle color="text/active/secondary">
          {formatMessage({ id: 'unit_insights.confirm_address_screen.subtitle' })}
        </TextField.TitleLayout.Subtitle>
      </TextField.TitleLayout>
    </TextField>
  );
}

const styles = StyleSheet.create({
  lines: { flexDirection: 'column', alignItems: 'flex-start' },
});
