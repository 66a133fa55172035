/** Looks a text up in the language of the app and writes the values into its placeholders. */
export type FormatMessage = (
  message: { id: string; defaultMessage?: string },
  values?: Record<string, string | number>,
) => string;
