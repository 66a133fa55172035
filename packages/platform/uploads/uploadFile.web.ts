import type { Upload } from './uploadFile';

export async function uploadFile(upload: Upload): Promise<{ status: number; body: string }> {
  const file = await (await fetch(upload.uri)).blob();
  const form = new FormData();
  for (const [name, value] of Object.entries(upload.fields ?? {})) form.append(name, value);
  form.append(upload.fieldName, new Blob([file], { type: upload.mimeType }), 'file');

  upload.signal?.throwIfAborted();
  return new Promise((resolve, reject) => {
    const request = new XMLHttpRequest();
    request.open(upload.method ?? 'POST', upload.address);
    for (const [name, value] of Object.entries(upload.headers ?? {})) {
      // The browser writes the type itself, with the border between the fields.
      if (name.toLowerCase() !== 'content-type') request.setRequestHeader(name, value);
    }
    request.upload.onprogress = ({ loaded, total }) => upload.onProgress?.(loaded, total);
    request.onload = () => resolve({ status: request.status, body: request.responseText });
    request.onerror = () => reject(new Error('Network request failed'));
    request.onabort = () => reject(upload.signal?.reason);
    upload.signal?.addEventListener('abort', () => request.abort());
    request.send(form);
  });
}
