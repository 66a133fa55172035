import { parseUrl } from './parseUrl';

const hosts = ['youtube.com', 'youtu.be'];
const videoId = /(?:youtube\.com|youtu\.be)\/(?:watch\?v=|embed\/|v\/|shorts\/|live\/)?([\w-]{11})/;

/** The address at which a video of YouTube can be embedded. Any other link stays as it is. */
export function convertYoutubeUrlToEmbedLink(link: string) {
  const hostname = parseUrl(link)?.hostname ?? '';
  if (!hosts.some((host) => hostname.includes(host))) return link;
  const id = videoId.exec(link)?.[1];
  return id && `https://www.youtube.com/embed/${id}`;
}
