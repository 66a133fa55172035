import { Button } from '@tessel/button';
import { DownloadFileDownOutline } from '@tessel/icons';
import { Spinner } from '@tessel/spinner';
import { useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLocalize } from '../useLocalize';

interface Props {
  onExportPress: () => void;
  isExporting?: boolean;
}

/** The shelf at the bottom of the report. The list can be touched beside its button. */
export function FloatingActionButtons({ onExportPress, isExporting = false }: Props) {
  const { spacing } = useTessel();
  const { bottom } = useSafeAreaInsets();
  const { formatMessage } = useLocalize();
  return (
    <View
      testID="performance-floating-actions"
      style={[
        styles.shelf,
        { paddingHorizontal: spacing('x4'), paddingBottom: bottom + spacing('x2') },
      ]}
    >
      <Button
        small
        testID="performance-export-button"
        disabled={isExporting}
        onPress={onExportPress}
        style={isExporting && styles.exporting}
      >
        {isExporting ? (
          <Spinner size="xsmall" />
        ) : (
          <Button.Icon>
            <DownloadFileDownOutline />
          </Button.Icon>
        )}
        <Button.Text>{formatMessage({ id: 'export_to_excel' })}</Button.Text>
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  shelf: { position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'box-none' },
  exporting: { opacity: 0.5 },
});
