/*
 * Runs the atoms of mediaHandlers against a gallery from openGallery, whose media service is
 * mocked. Each test opens a listing, sets an atom as the screen would, and checks the calls to the
 * service, the colour of the alert or the gallery that results. Several start actions without
 * waiting in between, because the handlers must count what is still on its way.
 */
import { type ListingCreationEntity, ListingDao } from '@core/local-database';
import { type PickedMedium, photos } from '@platform/photos';
import { waitFor } from '@testing-library/react-native';
import { listingCreationIdAtom, openListingCreationAtom } from '../../../base/parameterAtoms';
import { MediaSection } from '../../../data/media/codes';
import { galleryUIAtom } from '../../../draft/media/galleryUIAtom';
import { alertAtom, hideAlertAtom } from '../../../kit/alertAtoms';
import { galleryEventsAtom } from '../state/galleryEvents';
import { openGallery } from '../testing/openGallery';
import {
  deleteMediumAtom,
  pickVideoThumbnailAtom,
  rotateAtom,
  updateMediaOrderAtom,
  updateProjectFloorplansAtom,
} from './mediaHandlers';

// Jest lifts this above the imports, so the handlers get the mock too. pick returns undefined
// until a test gives it a result.
jest.mock('@platform/photos', () => ({ photos: { pick: jest.fn() } }));

const { Photo } = MediaSection;

/** A listing whose photos 1 to 4 can be seen, but for those that are suspended. 1 is the cover. */
async function open(answers: Partial<ListingCreationEntity> = {}, ...suspended: number[]) {
  const mediaListing = [1, 2, 3, 4].map((id) => ({
    id,
    sortOrder: id,
    statusCode: suspended.includes(id) ? 'SUSP' : 'ACT',
    isCover: id === 1,
  }));
  // The answers come last, so a test can replace the media or the cover.
  const gallery = await openGallery({ mediaListing, mediaCover: { id: 1 }, ...answers });
  const ui = () => gallery.store.get(galleryUIAtom);
  return {
    ...gallery,
    // Falls back to a bare id for a photo that the gallery does not list.
    photo: (id: number) => ui().orderedImages.find((photo) => photo.id === id) ?? { id },
    // Waits, since the gallery may follow a change with a delay. The cover stands first among the
    // ordered images.
    shows: (cover: number, ...ids: number[]) =>
      waitFor(() => {
        expect(ui().cover?.id).toBe(cover);
        expect(ui().orderedImages.map(({ id }) => id)).toEqual(ids);
      }),
    color: () => gallery.store.get(alertAtom)?.color,
  };
}

// The rows fit a minimum of 3 photos. With 4 visible, one may go; with 3, photo 2 has to stay.
// Suspended photo 4 does not count as visible, so it may go, and a draft has no minimum.
test.each<[string, suspended: number[], deleted: number, remains: boolean]>([
  ['ACT', [], 2, false],
  ['ACT', [4], 2, true],
  ['ACT', [4], 4, false],
  ['DRAFT', [3, 4], 2, false],
])('of a listing that is %s, with %j suspended, photo %d remains: %s', async (...it) => {
  const [statusCode, suspended, id, remains] = it;
  const { store, photo, color, media } = await open({ statusCode }, ...suspended);
  await store.set(deleteMediumAtom, photo(id), Photo);
  expect(media.deleteMedia).toHaveBeenCalledTimes(remains ? 0 : 1);
  expect(color()).toBe(remains ? 'red' : 'green');
});

test('photos deleted in quick succession are deleted once each, and enough of them remain', async () => {
  const { store, photo, color, media } = await open({ statusCode: 'ACT' });
  // The first call marks photo 2 as being deleted before it waits, so the second call returns at
  // once. For photo 3 only 3 visible ones are left to count, which is too few, so it is refused.
  await Promise.all([2, 2, 3].map((id) => store.set(deleteMediumAtom, photo(id), Photo)));
  expect(media.deleteMedia.mock.calls).toEqual([[2, '1']]);
  expect(color()).toBe('red');
});

test('when the cover goes, the next photo that buyers see takes its place', async () => {
  const { store, photo, shows, media } = await open({}, 2);
  media.deleteMedia.mockRejectedValueOnce(new Error('refused'));
  await store.set(deleteMediumAtom, photo(1), Photo);
  expect(store.get(alertAtom)?.color).toBe('red');
  expect(media.setMediaAsCover).not.toHaveBeenCalled();

  // Works because the refusal has taken photo 1 off the list of those being deleted. Photo 2 is
  // suspended and is passed over, so 3 becomes the cover.
  await store.set(deleteMediumAtom, photo(1), Photo);
  await shows(3, 3, 2, 4);
});

test('the next cover is one of the same listing, also when another one is open by then', async () => {
  const { store, container, photo, media, draft } = await open();
  // The other listing opens while the deletion is still running, which is the moment that the
  // handler has to survive.
  media.deleteMedia.mockImplementationOnce(async () => {
    const next = await container.get(ListingDao).upsertListing(null, (it) => {
      Object.assign(it, { listingId: 6, mediaListing: [{ id: 8 }, { id: 9 }] });
    });
    store.set(hideAlertAtom);
    store.set(openListingCreationAtom, {});
    store.set(listingCreationIdAtom, next.id);
    await waitFor(() => expect(store.get(galleryUIAtom).listingId).toBe(6));
  });
  await store.set(deleteMediumAtom, photo(1), Photo);
  // An 8 or 9 here would mean that the cover was chosen from the listing opened meanwhile.
  expect(media.setMediaAsCover.mock.calls).toEqual([[2]]);
  expect(await draft()).toMatchObject({ mediaCover: { id: 2 } });
});

function dragged<T>(photos: T[], from: number, to: number) {
  const reordered = [...photos];
  // The inner splice runs first, so the target is a place in the shortened list: 1, 2, 3, 4 from 0
  // to 3 gives 2, 3, 4, 1.
  reordered.splice(to, 0, ...reordered.splice(from, 1));
  return reordered;
}

// In the first row, cover 1 lands behind 4, which takes over. In the second, 4 is suspended, so
// the first visible photo of the new order does: 2. In the third, 3 moves in front of the cover
// and replaces it. The last does not touch the cover.
test.each<[from: number, to: number, suspended: number[], cover: number, order: number[]]>([
  [0, 3, [], 4, [4, 2, 3, 1]],
  [0, 3, [4], 2, [2, 3, 4, 1]],
  [2, 0, [], 3, [3, 1, 2, 4]],
  [1, 2, [], 1, [1, 3, 2, 4]],
])('a photo dragged from %d to %d, with %j suspended, leaves the cover to %d', async (...it) => {
  const [from, to, suspended, cover, order] = it;
  const { store, shows } = await open({}, ...suspended);
  const reordered = dragged(store.get(galleryUIAtom).orderedImages, from, to);
  await store.set(updateMediaOrderAtom, from, to, reordered);
  await shows(cover, ...order);
});

test('of two photos dragged to the front in a row, the second one is the cover', async () => {
  const { store, shows } = await open();
  const first = dragged(store.get(galleryUIAtom).orderedImages, 2, 0);
  // The orders are 3, 1, 2, 4 and then 2, 3, 1, 4. The second drag must already see 3 as the
  // coming cover, or 2 would not replace it.
  const drags = [first, dragged(first, 2, 0)];
  await Promise.all(drags.map((order) => store.set(updateMediaOrderAtom, 2, 0, order)));
  await shows(2, 2, 3, 1, 4);
});

test('a photo is turned from where it is, and a refusal is told', async () => {
  const { store, media, color } = await open();
  media.rotateMedia.mockRejectedValue(new Error('refused'));
  await store.set(rotateAtom, { id: 3, rotationAngle: 270 });
  // 270 plus 90 is sent as 360, not wrapped to 0.
  expect(media.rotateMedia).toHaveBeenCalledWith([{ mediaId: 3, angle: 360 }], '1');
  expect(color()).toBe('red');
  expect(store.get(galleryEventsAtom).rotatedMedia).toEqual([3]);
});

test('a photo that is turned twice in a row stands upside down', async () => {
  const { store, media } = await open();
  media.rotateMedia.mockRejectedValue(new Error('refused'));
  await Promise.all([store.set(rotateAtom, { id: 3 }), store.set(rotateAtom, { id: 3 })]);
  await store.set(rotateAtom, { id: 3 });
  // The second turn builds on the pending 90. Once both are refused, the pending angle is dropped
  // and the third turn starts from 0 again.
  const angles = [90, 180, 90].map((angle) => [[{ mediaId: 3, angle }], '1']);
  expect(media.rotateMedia.mock.calls).toEqual(angles);
});

test('the same floor plans of the project are nothing new', async () => {
  const { store, color } = await open();
  // No floor plan is picked and none is asked for, so the handler stops before any message.
  await store.set(updateProjectFloorplansAtom, []);
  expect(color()).toBeUndefined();
});

// The limit itself is still allowed; one byte more is not. Success shows no alert, hence
// undefined.
test.each([
  [10_485_761, 'red'],
  [10_485_760, undefined],
])('a thumbnail of %d bytes: %s', async (fileSize, wanted) => {
  const { store, color, sentThumbnails } = await open();
  jest.mocked(photos.pick).mockResolvedValue([{ uri: '/a/b.png', fileSize } as PickedMedium]);
  await store.set(pickVideoThumbnailAtom, { id: 9 });
  expect(color()).toBe(wanted);
  expect(sentThumbnails).toEqual(wanted ? [] : ['/a/b.png']);
});
