import {
  convertYoutubeUrlToEmbedLink,
  getDomain,
  isValidEventLink,
  isValidHttpUrl,
  isValidSocialLinkUrl,
  matchesDomainPattern,
} from './links';

test.each([
  ['', true],
  [' https://harbour.example ', true],
  ['http://agents.harbour.example:8080/a/b?c=d#e', true],
  ['https://10.0.0.1/mei', true],
  ['harbour.example', false],
  ['https://a.harbour.example', false],
  ['https://harbour.example/mei tan', false],
])('%j is a web address: %s', (text, isValid) => {
  expect(isValidHttpUrl(text)).toBe(isValid);
  expect(isValidSocialLinkUrl(text, 'website')).toBe(isValid);
});

test.each([
  ['youtube', 'https://www.youtube.com/@mei', true],
  ['youtube', 'https://youtu.be/ab', true],
  ['youtube', 'https://youtu.be/a', false],
  ['youtube', 'http://www.youtube.com/@mei', false],
  ['youtube', 'https://youtube.example/@mei', false],
  ['facebook', 'https://fb.com/mei.tan?a=b', true],
  ['facebook', 'https://facebook.com/mei ', false],
  ['instagram', 'https://www.instagram.com/mei_tan/', true],
  ['instagram', 'https://instagram.com/', false],
  ['linkedin', 'https://sg.linkedin.com/in/mei-tan', true],
  ['linkedin', 'https://www.linkedin.com/jobs/mei', false],
  ['tiktok', 'https://www.tiktok.com/@mei.tan?lang=en', true],
  ['tiktok', 'https://www.tiktok.com/@mei.tan/video/1', false],
  ['embedded_video', 'https://www.youtube.com/watch?v=a_b-c1d2e3F', true],
  ['embedded_video', 'https://vimeo.com/groups/name/videos/12', true],
  ['embedded_video', 'https://www.tiktok.com/@mei/video/1', false],
])('%s takes %s: %s', (platform, url, isValid) => {
  expect(isValidSocialLinkUrl(url, platform)).toBe(isValid);
});

test('a very long text is judged at once', () => {
  const text = `https://youtu.be/${'a'.repeat(5000)} `;
  const before = performance.now();

  expect(isValidSocialLinkUrl(text, 'youtube')).toBe(false);
  expect(performance.now() - before).toBeLessThan(500);
});

test.each([
  ['  ', ''],
  ['https://Homes.example:8080/a', 'homes.example'],
  ['homes.example/a', 'homes.example'],
  ['://homes.example', 'homes.example'],
  [' no address ', ' no address '],
])('the host of %j is %j', (link, domain) => {
  expect(getDomain(link)).toBe(domain);
});

test.each([
  ['example.com', true],
  [' shop.example.com ', true],
  ['example.com.sg', true],
  ['myexample.com', false],
  ['example.community', false],
  ['example.co', false],
  ['myexample.com.example.com', false],
  ['example.com.other-site.net', false],
  ['', false],
])('%j belongs to example.com: %s', (hostname, isOwn) => {
  expect(matchesDomainPattern(hostname, 'example.com')).toBe(isOwn);
});

test('no domain has no sites', () => {
  expect(matchesDomainPattern('example.com', '')).toBe(false);
});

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

test.each([
  ['https://meet.example/1', true],
  ['meet.example', false],
  ['https://meet', false],
  ['https://meet.', false],
  ['ftp://meet.example', false],
])('%s is a link to an event: %s', (link, isValid) => {
  expect(isValidEventLink(link)).toBe(isValid);
});
