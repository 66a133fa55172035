import { Icon } from '@tessel/icon';
import { UploadOutline } from '@tessel/icons';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { injectViewId } from '@vd/kit/test-ids';
import { useMediaScreenModal } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { StyleSheet } from 'react-native';
import { VL_AUTOMATION_IDS } from '../VL_AUTOMATION_IDS';
import type { FileInfo } from './FileInfo';
import { useFilePicker } from './useFilePicker';

/** Lets the agent pick documents, or photos of them. */
export function UploadBlock({ onFileUpload }: { onFileUpload: (picked: FileInfo[]) => void }) {
  const { isPickerOpen, handleDocumentPick, handleImagePick } = useFilePicker(onFileUpload);
  const modal = useMediaScreenModal();
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();

  const choice = (id: string, pick: () => void) => ({
    title: formatMessage({ id }),
    onPress: () => {
      pick();
      modal.close();
    },
  });
  const offerWays = () =>
    modal.show([
      choice('vl.upload.choose_document', handleDocumentPick),
      choice('vl.upload.choose_photo', handleImagePick),
    ]);
  return (
    <Surface.Pressable
      {...injectViewId(VL_AUTOMATION_IDS.UPLOAD_BLOCK)}
      accessibilityRole="button"
      disabled={isPickerOpen}
      borderWidth={1}
      borderRadius="medium"
      onPress={offerWays}
      style={[styles.block, { gap: spacing('x1'), padding: spacing('x5') }]}
    >
      <Icon icon={UploadOutline} width={40} height={40} />
      <Text typography="label/s" style={styles.text}>
        {formatMessage({ id: 'vl.upload.types' })}
      </Text>
      <Text typography="caption/xs" style={styles.text}>
        {formatMessage({ id: 'vl.upload.size' })}
      </Text>
    </Surface.Pressable>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', borderStyle: 'dashed' },
  text: { textAlign: 'center' },
});
