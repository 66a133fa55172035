import { convertYoutubeUrlToEmbedLink } from './convertYoutubeUrlToEmbedLink';

const embedded = 'https://www.youtube.com/embed/a_b-c1d2e3F';

test.each([
  ['https://www.youtube.com/watch?v=a_b-c1d2e3F&t=4', embedded],
  ['https://youtu.be/a_b-c1d2e3F', embedded],
  ['https://m.youtube.com/embed/a_b-c1d2e3F', embedded],
  ['https://youtube.com/shorts/a_b-c1d2e3F', embedded],
  ['https://www.youtube.com/live/a_b-c1d2e3F', embedded],
  ['https://www.youtube.com/watch?t=4&v=a_b-c1d2e3F', undefined],
  ['https://www.youtube.com/channel/UC0123456789', undefined],
  ['https://vimeo.com/123', 'https://vimeo.com/123'],
  ['youtube.com/watch?v=a_b-c1d2e3F', 'youtube.com/watch?v=a_b-c1d2e3F'],
  ['', ''],
])('%s is embedded as %s', (link, expected) => {
  expect(convertYoutubeUrlToEmbedLink(link)).toBe(expected);
});
