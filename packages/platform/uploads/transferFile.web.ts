import type { Upload } from './transferFile';

/** The browser names itself, and writes the type with the border between the fields. */
const ownHeaders = ['content-type', 'user-agent'];

export async function transferFile(upload: Upload): Promise<{ status: number; body: string }> {
  const file = await (await fetch(upload.uri)).blob();
  const form = new FormData();
  for (const [name, value] of Object.entries(upload.fields ?? {})) form.append(name, value);
  form.append(upload.fieldName, new Blob([file], { type: upload.mimeType }), 'file');

  upload.signal?.throwIfAborted();
  return new Promise((resolve, reject) => {
    const request = new XMLHttpRequest();
    request.open(upload.method ?? 'POST', upload.address);
    for (const [name, value] of Object.entries(upload.headers ?? {})) {
      if (!ownHeaders.includes(name.toLowerCase())) request.setRequestHeader(name, value);
    }
    request.upload.onprogress = ({ loaded, total }) => upload.onProgress?.(loaded, total);
    request.onload = () => resolve({ status: request.status, body: request.responseText });
    request.onerror = () => reject(new Error('Network request failed'));
    request.onabort = () => reject(upload.signal?.reason);
    upload.signal?.addEventListener('abort', () => request.abort());
    request.send(form);
  });
}
