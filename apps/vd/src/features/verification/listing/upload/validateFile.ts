import type { FormatMessage } from '@vd/shell/utilities/text/FormatMessage';
import type { FileInfo } from './FileInfo';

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
