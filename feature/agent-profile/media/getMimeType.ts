/** How a medium is shown. */
export const MimeType = { Video: 'video', Image: 'image', Embed: 'embed' } as const;

/** The kind of a medium by its MIME type. What is neither video nor image is embedded. */
export function getMimeType(type?: string | null) {
  if (type?.includes('video')) return MimeType.Video;
  return type?.includes('image') ? MimeType.Image : MimeType.Embed;
}
