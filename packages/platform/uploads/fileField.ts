import { File as PhoneFile } from 'expo-file-system';

/** A file of the phone as a field of a form that is sent with `fetch`, which reads it when it sends. */
export const fileField = async (uri: string, described: { name: string; type: string }) =>
  ({ ...described, bytes: () => new PhoneFile(uri).bytes() }) as unknown as File;
