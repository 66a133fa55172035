import { validateEmbeddedHtml } from './validateEmbeddedHtml';
import { convertVimeoUrltoEmbed } from './videoPlatforms';

const service = {
  expandTiktok: async (link: string) => ({
    url: link.includes('gone')
      ? undefined
      : 'https://www.tiktok.com/@home/video/7106594312?lang=en',
  }),
};
const check = (input: string) =>
  validateEmbeddedHtml(input, ({ id }) => id.replace('edit_listings.embed_video.', ''), service);

test.each([
  [' https://www.youtube.com/watch?v=dQw4w9WgXcQ ', 'https://www.youtube.com/embed/dQw4w9WgXcQ'],
  ['https://youtu.be/dQw4w9WgXcQ?t=4', 'https://www.youtube.com/embed/dQw4w9WgXcQ'],
  ['<iframe src="//www.youtube.com/embed/a-b"></iframe>', 'https://www.youtube.com/embed/a-b'],
  ['https://vimeo.com/album/12/video/76979871', 'https://player.vimeo.com/video/76979871'],
  ['https://vm.tiktok.com/ZMabc/', 'https://www.tiktok.com/embed/v2/7106594312'],
  [
    '<blockquote class="a" cite="https://www.tiktok.com/@home/video/71"><p>',
    'https://www.tiktok.com/embed/v2/71',
  ],
])('%s is embedded as %s', async (input, url) => {
  expect(await check(input)).toEqual({ response: { status: true, message: '' }, url });
});

test.each([
  ['', 'Embed Link cannnot be left empty.'],
  ['my video', 'malformed_link'],
  ['javascript:alert(1)//youtube.com', 'malformed_link'],
  ['https://www.youtube.com/playlist?list=a', 'playlist_not_supported'],
  ['https://www.youtube.com/watch?v=a&list=b', 'playlist_not_supported'],
  ['https://youtube.com.evil.example/watch?v=a', 'unsupported_platform'],
  ['https://www.youtube.com/@homes', 'unsupported_platform'],
  ['https://vt.tiktok.com/gone', 'unsupported_platform'],
])('%j is refused: %s', async (input, message) => {
  expect((await check(input)).response).toEqual({ status: false, message });
});

test.each([
  ['see https://www.vimeo.com/channels/staff/123x', 'https://player.vimeo.com/video/123'],
  ['https://vimeo.com/groups/homes/videos/5', 'https://player.vimeo.com/video/5'],
  ['https://vimeo.com/76979871/8272103f6e', 'https://player.vimeo.com/video/76979871?h=8272103f6e'],
  [
    'src="//player.vimeo.com/video/7?app=1&amp;h=8272103f6e&amp;dnt=1"',
    'https://player.vimeo.com/video/7?h=8272103f6e',
  ],
  ['https://vimeo.com/about', null],
])('%s leads to the player %s', (link, player) => {
  expect(convertVimeoUrltoEmbed(link)).toBe(player);
});
