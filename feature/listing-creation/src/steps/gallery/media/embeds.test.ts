import { embedCodeOf, embedSourceOf, extractTiktokVideoId } from './embeds';

const frameOf = (html: string) => /<iframe[^>]*>/.exec(html)?.[0];

test.each([
  ['<p><iframe width="5" src="https://www.youtube.com/embed/a?x=1&amp;y=2"></iframe></p>', true],
  ['<iframe src="https://youtube.com.evil.example/a"></iframe>', false],
  ['<iframe src="http://www.youtube.com/embed/a"></iframe>', false],
  ['<iframe src="https://tours.example/?from=youtube.com"></iframe>', false],
  ["<iframe src='javascript:alert(1)//youtube.com'></iframe>", false],
])('%s runs under the address of YouTube: %s', (snippet, isYoutube) => {
  const source = embedSourceOf(snippet);
  expect('baseUrl' in source).toBe(isYoutube);
});

test('nothing leaves the address of a video', () => {
  const { html } = embedSourceOf(
    `<iframe src='https://www.youtube.com/embed/a?"><script>alert(1)</script>'></iframe>`,
  );
  expect(html).not.toContain('<script>');
});

test('another player fills its place', () => {
  const { html } = embedSourceOf(
    '<iframe width="560" height=\'315\' src="https://tours.example/1?width=5"></iframe>',
  );
  expect(frameOf(html)).toMatch(/width="100%" height="100%" style="border: 0;/);
  expect(frameOf(html)).not.toMatch(/560|315/);
});

test.each([
  ['https://youtu.be/dQw4w9WgXcQ?t=4', 'https://www.youtube.com/embed/dQw4w9WgXcQ'],
  ['https://www.youtube.com/watch?a=1&v=dQw4w9WgXcQ', 'https://www.youtube.com/embed/dQw4w9WgXcQ'],
  ['https://vimeo.com/76979871', 'https://player.vimeo.com/video/76979871'],
  [
    'https://vimeo.com/76979871/8272103f6e?a=1',
    'https://player.vimeo.com/video/76979871?h=8272103f6e',
  ],
  ['https://player.vimeo.com/video/7?a=1&h=82f6e', 'https://player.vimeo.com/video/7?h=82f6e'],
  ['https://www.tiktok.com/@home/video/7106594312', 'https://www.tiktok.com/embed/v2/7106594312'],
  ['https://my.tours.example/show/?m=1', 'https://my.tours.example/show/?m=1'],
])('the link %s is shown by %s', (link, player) => {
  expect(frameOf(embedCodeOf(link) ?? '')).toContain(`src="${player}"`);
});

test.each([
  ['my video', undefined],
  ['http://youtu.be/dQw4w9WgXcQ', undefined],
  [' <iframe src="a"></iframe>', '<iframe src="a"></iframe>'],
])('%j gives the code %j', (typed, code) => {
  expect(embedCodeOf(typed)).toBe(code);
});

test.each([
  ['<iframe src="https://www.tiktok.com/embed/v2/7106594312"></iframe>', '7106594312'],
  ['<blockquote cite="https://www.tiktok.com/@home/video/7106594312">', '7106594312'],
  ['<iframe src="https://www.youtube.com/embed/7106594312"></iframe>', undefined],
])('%s has the TikTok video %s', (code, id) => {
  expect(extractTiktokVideoId(code)).toBe(id);
});
