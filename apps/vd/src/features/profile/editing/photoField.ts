/** A phone reads the file at its address when it sends the form. */
export const photoField = async (uri: string, described: { name: string; type: string }) =>
  ({ ...described, uri }) as unknown as File;
