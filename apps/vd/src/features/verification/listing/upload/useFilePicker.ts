import { pickDocuments } from '@platform/documents';
import { photos } from '@platform/photos';
import { useState } from 'react';
import { convertDocumentToFileInfo, convertImageToFileInfo, type FileInfo } from './FileInfo';

const maxPhotos = 10;

export function useFilePicker(onPicked: (picked: FileInfo[]) => void) {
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
