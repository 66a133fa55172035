import { useGlobalSnackbar } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { logFailure } from '@vd/shell/logging';
import { useRef, useState } from 'react';
import { calculateMD5Checksum } from './calculateMD5Checksum';
import type { FileInfo } from './FileInfo';
import { platformMedia } from './platformMedia';
import { validateFile } from './validateFile';

export interface VLDocument {
  /** That of the stored file once it is there. */
  id: string;
  name: string;
  status: 'valid' | 'invalid' | 'uploading';
  /** Percent. */
  progress: number;
  /** Why it is invalid. */
  message?: string;
}

const MaxNumberOfDocuments = 10;
let latestId = 0;

async function uploadFile(file: FileInfo, ownerId: string, onProgress: (part: number) => void) {
  const checksum = await calculateMD5Checksum(file);
  const target = await platformMedia.uploadPresignedUrl(file, ownerId, checksum);
  return platformMedia.uploadFileWithPresignedUrl(file, target, onProgress);
}

/** The documents of an application. Each is sent as soon as it is picked. */
export function useDocuments(listingId: number) {
  const { formatMessage } = useLocalize();
  const snackbar = useGlobalSnackbar();
  const [documents, setDocuments] = useState<VLDocument[]>([]);
  const removed = useRef(new Set<string>());

  const update = (id: string, changes: Partial<VLDocument>) =>
    setDocuments((current) =>
      current.map((document) => (document.id === id ? { ...document, ...changes } : document)),
    );

  const send = async (file: FileInfo, id: string) => {
    const refusal = validateFile(file, formatMessage);
    if (refusal) {
      update(id, { status: 'invalid', message: refusal });
      return;
    }
    try {
      const stored = await uploadFile(file, String(listingId), (progress) =>
        update(id, { progress }),
      );
      update(id, { id: String(stored.id), status: 'valid', progress: 100 });
    } catch (failure) {
      logFailure('uploading a document', failure);
      const message = formatMessage({ id: 'vl.document.upload.error' });
      update(id, { status: 'invalid', message });
    }
  };

  const add = (picked: FileInfo[]) => {
    if (documents.length + picked.length > MaxNumberOfDocuments) {
      const max = MaxNumberOfDocuments;
      snackbar.show({ message: formatMessage({ id: 'vl.document.upload.max' }, { max }) });
      return;
    }
    const added = picked.map((file) => {
      latestId += 1;
      return { file, id: `temporary_id_${latestId}` };
    });
    setDocuments((current) => [
      ...current,
      ...added.map(({ file, id }): VLDocument => {
        return { id, name: file.name, status: 'uploading', progress: 0 };
      }),
    ]);
    for (const { file, id } of added) void send(file, id);
  };

  /** What the platform has kept goes there as well: it would be part of the application. */
  const remove = async ({ id, status }: VLDocument) => {
    if (removed.current.has(id)) return;
    removed.current.add(id);
    if (status === 'valid' && !(await platformMedia.remove(id))) {
      removed.current.delete(id);
      snackbar.show({ message: formatMessage({ id: 'common.msg.error' }) });
      return;
    }
    setDocuments((current) => current.filter((document) => document.id !== id));
  };

  return { documents, add, remove };
}
