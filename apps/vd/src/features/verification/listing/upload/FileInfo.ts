import type { PickedDocument } from '@platform/documents';
import type { PickedMedium } from '@platform/photos';

/** A file that the agent has picked. */
export interface FileInfo {
  uri: string;
  name: string;
  /** The MIME type; empty when it is not known. */
  type: string;
  /** Bytes; 0 when they are not known. */
  size: number;
}

export const convertDocumentToFileInfo = ({ uri, name, size = 0 }: PickedDocument): FileInfo => ({
  uri,
  name,
  type: 'application/pdf',
  size,
});

export const convertImageToFileInfo = ({
  uri,
  fileName = '',
  mimeType = '',
  fileSize = 0,
}: PickedMedium): FileInfo => ({ uri, name: fileName, type: mimeType, size: fileSize });
