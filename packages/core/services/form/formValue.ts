/** A file of the device, as a field of a multipart form. */
export interface FilePart {
  uri: string;
  /** The MIME type. */
  type: string;
  name: string;
}

/** A phone reads the file itself when it sends the form. The type is a browser's, which takes a blob. */
export const formValue = async ({ uri, type, name }: FilePart) =>
  ({ uri, type, name }) as unknown as Blob;
