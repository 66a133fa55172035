import { isValidHttpUrl } from './isValidHttpUrl';
import { isValidSocialLinkUrl } from './isValidSocialLinkUrl';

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
