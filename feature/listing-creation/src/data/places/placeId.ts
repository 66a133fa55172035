/** A place goes by a text here; services may write a number. */
export const placeId = (written?: number | string | null) =>
  written == null ? undefined : String(written);
