import { md5 } from '@platform/checksums';
import { files } from '@platform/files';
import { sharing } from '@platform/sharing';
import { useOutcomes } from '@vd/base/hooks/useOutcomes';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { logFailure } from '@vd/base/logging/logFailure';
import type { FormatMessage } from '@vd/base/utilities/text/FormatMessage';
import { useCallback, useEffect, useRef, useState } from 'react';
import type { FileInfo } from './FileInfo';
import { platformMedia } from './platformMedia';

export interface VLDocument {
  /** That of the stored file once it is there. */
  id: string;
  file: FileInfo;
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

/**
 * The documents of an application. Each is sent as soon as it is picked, and deleted when the agent
 * leaves without an application.
 */
export function useDocuments(listingId: number) {
  const { formatMessage } = useLocalize();
  const { tellFailure } = useOutcomes();
  const [documents, setDocuments] = useState<VLDocument[]>([]);
  /** Those that the platform keeps. */
  const stored = useRef(new Set<string>());
  const hasLeft = useRef(false);
  const isKept = useRef(false);

  const deleteAbandoned = useCallback(() => {
    if (!hasLeft.current || isKept.current) return;
    for (const id of stored.current) void platformMedia.remove(id);
    stored.current.clear();
  }, []);
  useEffect(() => {
    hasLeft.current = false;
    return () => {
      hasLeft.current = true;
      deleteAbandoned();
    };
  }, [deleteAbandoned]);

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
      const medium = await uploadFile(file, String(listingId), (progress) =>
        update(id, { progress }),
      );
      const storedId = String(medium.id);
      stored.current.add(storedId);
      deleteAbandoned();
      update(id, { id: storedId, status: 'valid', progress: 100 });
    } catch (failure) {
      logFailure('uploading a document', failure);
      const message = formatMessage({ id: 'vl.document.upload.error' });
      update(id, { status: 'invalid', message });
    }
  };

  const add = (picked: FileInfo[]) => {
    if (documents.length + picked.length > MaxNumberOfDocuments) {
      const max = MaxNumberOfDocuments;
      tellFailure(formatMessage({ id: 'vl.document.upload.max' }, { max }));
      return;
    }
    const added = picked.map((file) => {
      latestId += 1;
      return { file, id: `temporary_id_${latestId}` };
    });
    setDocuments((current) => [
      ...current,
      ...added.map(({ file, id }): VLDocument => {
        return { id, file, status: 'uploading', progress: 0 };
      }),
    ]);
    for (const { file, id } of added) void send(file, id);
  };

  /** What the platform keeps goes there as well: it would be part of the application. */
  const remove = async ({ id, status }: VLDocument) => {
    if (status === 'valid') {
      // A second press finds it gone already.
      if (!stored.current.delete(id)) return;
      if (!(await platformMedia.remove(id))) {
        stored.current.add(id);
        tellFailure(undefined, 'common.msg.error');
        return;
      }
    }
    setDocuments((current) => current.filter((document) => document.id !== id));
  };

  /** Hands the agent the file that was sent, to look at or to keep. */
  const open = async ({ file: { uri, name, type } }: VLDocument) => {
    try {
      await sharing.share({ url: uri, type, fileName: name || undefined });
    } catch (failure) {
      logFailure('opening a document', failure);
      tellFailure(undefined, 'common.msg.error');
    }
  };

  /**
   * For an application, which the service may have also when its answer is lost. Returns how to take
   * that back once it is refused; an earlier one may still need them.
   */
  const keep = () => {
    const wasKept = isKept.current;
    isKept.current = true;
    return () => {
      isKept.current = wasKept;
      deleteAbandoned();
    };
  };

  return { documents, add, remove, open, keep };
}

/** As the header Content-MD5 has it: the digest itself in Base64, not its digits. */
const calculateMD5Checksum = async ({ uri }: FileInfo) =>
  btoa(String.fromCharCode(...(await md5(await files.read(uri)))));

const megabyte = 1024 * 1024;
const MaxFileSize = 10 * megabyte;
const SUPPORTED_FILE_TYPES = ['image/jpeg', 'image/jpg', 'image/png', 'application/pdf'];

/** Why a file can't be used; nothing when it can. */
export function validateFile({ size, type }: FileInfo, formatMessage: FormatMessage) {
  if (size > MaxFileSize) {
    const maxLimit = `${MaxFileSize / megabyte}MB`;
    return formatMessage({ id: 'vl.file.size.exceeds.limit' }, { maxLimit });
  }
  if (SUPPORTED_FILE_TYPES.includes(type)) return undefined;
  return formatMessage({ id: 'vl.document.unsupported.file.type' });
}
