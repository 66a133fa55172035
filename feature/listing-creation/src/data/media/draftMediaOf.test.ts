/*
 * Checks how `draftMediaOf` turns media of the service into those of a draft: first the address of
 * each picture size, through a table of single project pictures, then the order and numbering of
 * whole lists. The expected values show which lists are renumbered and which pass through as they
 * came.
 */
import { Config } from '@core/env';
import { draftMediaOf } from './draftMediaOf';

/**
 * Joined from two pieces to give the literal placeholder that `urlOf` replaces; written whole
 * between backticks it would be interpolated.
 */
const view = '$' + '{viewType}';
const orlenta = Config.ORIGINS['orlenta-images'];

test.each([
  [
    { urlTemplate: `https://m.example/1/${view}.jpg`, thumbnailUrl: 'other' },
    [
      'https://m.example/1/V150.jpg',
      'https://m.example/1/V350.jpg',
      'https://m.example/1/R550X550.jpg',
    ],
  ],
  [
    { urlTemplate: `${orlenta}/1/${view}` },
    [`${orlenta}/1/800x800-fit`, `${orlenta}/1/V350`, `${orlenta}/1/800x800-fit`],
  ],
  [{ V150: 'small', V550: 'large' }, ['small', 'small', 'large']],
  [{}, ['', '', '']],
])('the sizes of the picture %j', (image, sizes) => {
  const {
    mediaProperty: [shown],
  } = draftMediaOf({ project: [{ id: 1, ...image }] });

  expect([shown?.V150, shown?.V350, shown?.V550]).toEqual(sizes);
});

test('photos and videos of the listing are put in order, and a missing cover leaves the old one', () => {
  const media = draftMediaOf({
    listingImages: [
      { id: 1, sortOrder: 7 },
      { id: 2, sortOrder: 3 },
    ],
    listingVideos: [
      { id: 3, url: 'a.mp4', embedHtml: '<i>', thumbnailUrl: `t/${view}`, converted: ['b'] },
    ],
    project: [
      { id: 4, sortOrder: 7 },
      { id: 5, sortOrder: 3 },
    ],
  });

  expect(media.mediaListing).toMatchObject([
    { id: 2, sortOrder: 1 },
    { id: 1, sortOrder: 2 },
  ]);
  expect(media.mediaListingVideos).toMatchObject([
    { file: 'a.mp4', embed_html: '<i>', thumb: 't/V150', convertedVideoUrls: ['b'], sortOrder: 1 },
  ]);
  // Project pictures keep the order and numbers they came with: 7 stays ahead of 3.
  expect(media.mediaProperty).toMatchObject([
    { id: 4, sortOrder: 7 },
    { id: 5, sortOrder: 3 },
  ]);
  // The key itself must be absent, since even an undefined cover would overwrite the old one when
  // spread over a draft.
  expect(media).not.toHaveProperty('mediaCover');
  expect(draftMediaOf()).toMatchObject({ mediaListing: [], mediaListingVirtualTours: [] });
});
