import { pickDocuments } from '@platform/documents';
import { photos } from '@platform/photos';
import { Icon } from '@tessel/icon';
import { UploadOutline } from '@tessel/icons';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useMediaScreenModal } from '@vd/base/overlays/overlays';
import { injectViewId } from '@vd/kit/injectViewId';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { VL_AUTOMATION_IDS } from '../VL_AUTOMATION_IDS';
import { convertDocumentToFileInfo, convertImageToFileInfo, type FileInfo } from './FileInfo';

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
      <Text typography="body/xxs" style={styles.text}>
        {formatMessage({ id: 'vl.upload.size' })}
      </Text>
    </Surface.Pressable>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', borderStyle: 'dashed' },
  text: { textAlign: 'center' },
});

const maxPhotos = 10;

function useFilePicker(onPicked: (picked: FileInfo[]) => void) {
  const [isPickerOpen, setPickerOpen] = useState(false);

  const pick = (open: () => Promise<FileInfo[]>) => async () => {
    setPickerOpen(true);
    const picked = await open().catch(() => []);
    setPickerOpen(false);
    if (picked.length > 0) onPicked(picked);
  };
  return {
    isPickerOpen,
    handleDocumentPick: pick(async () =>
      (await pickDocuments(['application/pdf'], { isMultiple: true })).map(
        convertDocumentToFileInfo,
      ),
    ),
    handleImagePick: pick(async () =>
      (await photos.pick({ limit: maxPhotos })).map(convertImageToFileInfo),
    ),
  };
}
