import { readLinkPreview } from './readLinkPreview';

const page = 'https://homes.example/guides/first';

test.each([
  [
    'what a page says for previews',
    `<head><title>Site</title><meta property="og:title" content="Buy &amp; sell">
     <meta property="og:description" content="Ten steps"><meta name="description" content="Other">
     <meta property="og:image" content="/cover.jpg"></head><img src="logo.png">`,
    {
      title: 'Buy & sell',
      description: 'Ten steps',
      images: ['https://homes.example/cover.jpg', 'https://homes.example/guides/logo.png'],
    },
  ],
  [
    'what it shows, without anything that is no picture on the web',
    `<title> Tom &amp; Mei </title><meta name="description" content="Plain">
     <svg><title>Icon</title></svg><img><img src="data:image/png;base64,AA"><img src="//cdn.example/a.png">`,
    { title: 'Tom & Mei', description: 'Plain', images: ['https://cdn.example/a.png'] },
  ],
  ['nothing of an empty page', '', { images: [] }],
])('a preview is %s', (_, html, preview) => {
  expect(readLinkPreview(html, page)).toEqual(preview);
});
