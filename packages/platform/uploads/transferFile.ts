import { File, UploadType } from 'expo-file-system';

export interface Upload {
  address: string;
  /** The address of the file on the phone. */
  uri: string;
  /** The name of the form's field that holds the file. */
  fieldName: string;
  mimeType?: string;
  /** The other fields of the form. */
  fields?: Record<string, string>;
  headers?: Record<string, string>;
  method?: 'POST' | 'PUT' | 'PATCH';
  onProgress?: (sent: number, total: number) => void;
  /** Ends the transfer, which then rejects. */
  signal?: AbortSignal;
}

/** On an iPhone the transfer goes on while the app is in the background; Android soon ends it there. */
export async function transferFile(upload: Upload): Promise<{ status: number; body: string }> {
  return new File(upload.uri).upload(upload.address, {
    httpMethod: upload.method,
    uploadType: UploadType.MULTIPART,
    headers: upload.headers,
    fieldName: upload.fieldName,
    mimeType: upload.mimeType,
    parameters: upload.fields,
    sessionType: 'background',
    signal: upload.signal,
    onProgress: ({ bytesSent, totalBytes }) => upload.onProgress?.(bytesSent, totalBytes),
  });
}
