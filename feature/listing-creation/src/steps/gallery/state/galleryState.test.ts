import type { BuildProfileId } from '@core/env';
import type { ListingCreationEntity } from '@core/local-database';
import { waitFor } from '@testing-library/react-native';
import { ListingRepository } from '../../../data/listing/ListingRepository';
import { ProjectDetailsRepository } from '../../../data/project/LoadProjectDetailsUseCase';
import { listingAtom } from '../../../draft/listingAtoms';
import { galleryUIAtom } from '../../../draft/media/galleryUIAtom';
import {
  galleryModuleValidationAtom,
  galleryValidationAtom,
} from '../../../draft/media/galleryValidation';
import { nextActionAtom } from '../../../draft/media/nextAction';
import { openWizard } from '../../../kit/frame/testing/openWizard';
import {
  galleryEventsAtom,
  trackAutoTagsAtom,
  trackCaptionUpdateAtom,
  trackMediaDeletionAtom,
  trackMediaRotationAtom,
} from './galleryEvents';
import { galleryEventTrackingAtom } from './galleryEventTrackingAtom';

async function open(answers: Partial<ListingCreationEntity>, profile: BuildProfileId = 'sg') {
  const wizard = await openWizard(answers, {}, profile);
  wizard.show(galleryUIAtom, galleryEventTrackingAtom);
  await waitFor(() => expect(wizard.store.get(listingAtom)).toBeDefined());
  return wizard;
}
/** Photos with the ids 1, 2 ... and these states. */
const photosOf = (...states: string[]) =>
  states.map((statusCode, index) => ({ id: index + 1, statusCode }));

test.each<[BuildProfileId, Partial<ListingCreationEntity>, photos: number, needed: number]>([
  ['sg', { propertySubType: 'RLAND' }, 40, 3],
  ['my', { propertySubType: 'CONDO' }, 40, 5],
  ['my', { propertySubType: 'RLAND' }, 40, 1],
  ['my', { propertySubType: 'CONDO', listingTypeSubTypeCode: 'AUC' }, 40, 1],
  ['orl', { propertySubType: 'CONDO', auctionDateToggled: true }, 40, 1],
  ['th', { propertySubType: 'CONDO' }, 50, 1],
])('on %s a listing with %j holds %d photos and needs %d', async (profile, answers, max, min) => {
  const { store } = await open(answers, profile);
  await waitFor(() =>
    expect(store.get(galleryValidationAtom)).toMatchObject({
      maxUnitPhotos: max,
      minUnitPhotos: min,
    }),
  );
});

test('only photos that buyers can see let the agent go on', async () => {
  const { store, container, id } = await open({ mediaListing: photosOf('ACT', 'ACT', 'SUSP') });
  const goOn = jest.fn();
  store.set(nextActionAtom, goOn);
  expect(goOn).not.toHaveBeenCalled();
  expect(store.get(galleryModuleValidationAtom)).toEqual({ isValid: false, suspendedImages: 1 });

  await container.get(ListingRepository).updateMediaStatus(id, 3, 'ACT');
  await waitFor(() => expect(store.get(galleryModuleValidationAtom).isValid).toBe(true));
  store.set(nextActionAtom, goOn);
  expect(goOn).toHaveBeenCalledTimes(1);
});

test.each([
  [
    ['SUSP', 'ACT', 'SUSP', 'ACT'],
    [2, 1, 3, 4],
    [2, 4],
  ],
  [['SUSP', 'SUSP'], [1, 2], []],
])('photos that are %j are shown as %j', async (states, ordered, valid) => {
  const { store } = await open({ mediaListing: photosOf(...states), mediaCover: [] });
  const { orderedImages, validImages, cover } = store.get(galleryUIAtom);
  expect(orderedImages.map(({ id }) => id)).toEqual(ordered);
  expect(validImages.map(({ id }) => id)).toEqual(valid);
  expect(cover).toBeUndefined();
});

test('photos of the project show unless left out, its floor plans only when taken in', async () => {
  const wizard = await openWizard({ projectId: 7, mediaExcluded: [1], mediaIncluded: [4] });
  const plans = [{ id: 3, url: 'https://m.example/3/R550X550.jpg' }, { id: 4 }];
  const getProjectDetails = async () => ({
    media: { photos: [{ id: 1 }, { id: 2 }] },
    unit_types: [{ name: 'Studio' }, { name: 'Two rooms', media: { floorplans: plans } }],
  });
  wizard.container
    .bind(ProjectDetailsRepository)
    .toConstantValue({ getProjectDetails } as unknown as ProjectDetailsRepository);
  wizard.show(galleryUIAtom);
  const ui = () => wizard.store.get(galleryUIAtom);

  await waitFor(() => expect(ui().propertyFloorplans).toHaveLength(2));

  expect(ui().propertyFloorplans[0]).toMatchObject({
    caption: 'Two rooms',
    V150: 'https://m.example/3/R150X150.jpg',
    V550: 'https://m.example/3/R800X800.jpg',
  });
  expect(ui().pickedProjectFloorplans.map(({ id }) => id)).toEqual([4]);
  expect(ui().pickedProjectImages.map(({ id }) => id)).toEqual([2]);
});

test('the event counts what the listing holds and what the agent did', async () => {
  const photos = photosOf(...Array.from({ length: 40 }, (_, index) => (index ? 'ACT' : 'SUSP')));
  const videos = [{ id: 50, embed_html: '<iframe>' }, { id: 51 }];
  const { store } = await open({
    ...{ listingId: 5, mediaListing: photos, mediaListingVideos: videos },
  });
  store.set(trackAutoTagsAtom, [1, 2]);
  for (const id of [1, 1, 3]) store.set(trackCaptionUpdateAtom, id);
  for (const id of [1, 1]) store.set(trackMediaRotationAtom, id);
  store.set(trackMediaDeletionAtom);

  expect(store.get(galleryEventTrackingAtom)).toMatchObject({
    label: 'add_gallery',
    payload: {
      listing_id: 5,
      uploaded_photos: 40,
      suspended_photos: 1,
      no_of_videos: 2,
      no_of_embedded_videos: 1,
      virtual_tour: 'no',
      no_of_auto_tag_added: 2,
      no_of_auto_tag_edited: 2,
      no_of_manual_tag_added: 1,
      no_of_rotated: 1,
      deleted_photos: 1,
      max_limit_category: ['photos'],
    },
  });

  store.set(galleryEventsAtom, null);
  expect(store.get(galleryEventsAtom).deletedImagesCount).toBe(0);
});
