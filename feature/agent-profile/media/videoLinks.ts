/** What a link to a video begins with. */
const accepted = [
  /^(https?:\/\/)?(www\.)?(youtube\.com\/(watch\?v=|embed\/|shorts\/)|youtu\.be\/)[\w-]+/,
  /^(https?:\/\/)?(www\.)?vimeo\.com\/\d+/,
  /^(https?:\/\/)?(www\.|vm\.)?tiktok\.com\/@?[\w.-]+/,
];

/** Nothing typed is nothing wrong. */
export const isValidVideoUrl = (link: string) =>
  !link.trim() || accepted.some((form) => form.test(link));

const quiet = '?autoplay=0&playsinline=1';

/** The players of the sites, for the video that a link names. */
const players: [link: RegExp, address: (id?: string) => string][] = [
  [
    /(?:youtube\.com\/(?:watch\?v=|embed\/|shorts\/)|youtu\.be\/)([\w-]+)/,
    (id) => `https://www.youtube.com/embed/${id}${quiet}`,
  ],
  [/vimeo\.com\/(\d+)/, (id) => `https://player.vimeo.com/video/${id}${quiet}`],
  [/tiktok\.com\/@[^/]+\/video\/(\d+)/, (id) => `https://www.tiktok.com/embed/v2/${id}`],
];

function withAutoplay(address: string, autoplay: '0' | '1') {
  if (!URL.canParse(address)) return address;
  const url = new URL(address);
  url.searchParams.set('autoplay', autoplay);
  return url.href;
}

/** The address at which a linked video waits to be played. */
export function videoURL(link = '') {
  for (const [form, address] of players) {
    const found = form.exec(link);
    if (found) return address(found[1]);
  }
  return withAutoplay(link, '0');
}

/** The address at which it plays at once. */
export const playingVideoURL = (link: string) => withAutoplay(videoURL(link), '1');
