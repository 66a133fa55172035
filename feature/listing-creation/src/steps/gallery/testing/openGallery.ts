import type { BuildProfileId } from '@core/env';
import { type ListingCreationEntity, ListingDao, type UserEntity } from '@core/local-database';
import { V0OriginalResource } from '@core/services/media';
import { waitFor } from '@testing-library/react-native';
import { listingCreationIdAtom, openListingCreationAtom } from '../../../base/parameterAtoms';
import { ListingsApi } from '../../../data/listings-wrapper/ListingsApi';
import { AiVideoResource } from '../../../data/media/AiVideoResource';
import { BackgroundUploadApi } from '../../../data/media/BackgroundUploadApi';
import type { DeviceFile } from '../../../data/media/BackgroundUploadService';
import { listingAtom } from '../../../draft/listingAtoms';
import { galleryUIAtom } from '../../../draft/media/galleryUIAtom';
import { currentUserResultAtom } from '../../../draft/resultAtoms';
import { hideAlertAtom } from '../../../kit/alertAtoms';
import { openWizard } from '../../../kit/frame/testing/openWizard';
import { shownGalleryAtom, uploadingItemsAtom } from '../uploads/uploadBatchStateAtom';

/** An upload that waits for the answer of the service. */
interface Sent {
  /** The path of the file. */
  path: string;
  sortOrder: string;
  arrive: () => void;
  fail: () => void;
}

const closings: (() => void)[] = [];
afterEach(() => {
  for (const close of closings.splice(0)) close();
});

/** The gallery of a listing that stands on the service, whose uploads end when the test says so. */
export async function openGallery(
  answers: Partial<ListingCreationEntity> = {},
  { agent, profile }: { agent?: Partial<UserEntity>; profile?: BuildProfileId } = {},
) {
  const wizard = await openWizard({ listingId: 5, ...answers }, agent, profile);
  const sent: Sent[] = [];
  const sentThumbnails: string[] = [];
  const uploads = {
    async updateMediaThumbnail({ thumbnail }: { thumbnail: DeviceFile }) {
      sentThumbnails.push(thumbnail.path);
      return {};
    },
    uploadListingMedia: ({ mediaFile, sortOrder }: Record<string, unknown>) =>
      new Promise((resolve, reject) => {
        const { path } = mediaFile as { path: string };
        const media = 100 + Number(/\d+/.exec(path)?.[0]);
        sent.push({
          path,
          sortOrder: String(sortOrder),
          arrive: () => resolve({ media, statusCode: 'ACT', cdn: { original: path } }),
          fail: () => reject('offline'),
        });
      }),
  };
  const media = {
    setMediaAsCover: jest.fn(async () => {}),
    updateMedia: jest.fn(async () => {}),
    reorderMedia: jest.fn(async () => {}),
    deleteMedia: jest.fn(async () => {}),
    rotateMedia: jest.fn(async () => {}),
  };
  const aiVideo = {
    analyseImages: jest.fn(async (): Promise<unknown[]> => []),
    getVideoGenerationIntent: jest.fn(async () => ({ generateVideo: false })),
    updateVideoGenerationIntent: jest.fn(async () => ({ generateVideo: true })),
  };
  const { container } = wizard;
  container.bind(BackgroundUploadApi).toConstantValue(uploads as unknown as BackgroundUploadApi);
  const listings = { getListing: async () => ({ media: {} }) };
  container.bind(ListingsApi).toConstantValue(listings as unknown as ListingsApi);
  container.bind(V0OriginalResource).toConstantValue(media as unknown as V0OriginalResource);
  container.bind(AiVideoResource).toConstantValue(aiVideo as unknown as AiVideoResource);

  // A message would keep the test running until it hides.
  closings.push(() => wizard.store.set(hideAlertAtom));
  wizard.show(galleryUIAtom, uploadingItemsAtom, currentUserResultAtom);
  await waitFor(() => expect(wizard.store.get(listingAtom)).toBeDefined());
  await waitFor(() => expect(wizard.store.get(currentUserResultAtom)?.status).toBe('success'));
  wizard.store.set(shownGalleryAtom, 5);
  return { ...wizard, sent, sentThumbnails, media, aiVideo };
}

/** Another listing, to which the agent turns while media of the first are on their way. */
export async function openNext(
  { store, container }: Awaited<ReturnType<typeof openGallery>>,
  answers: Partial<ListingCreationEntity> = {},
) {
  const next = await container.get(ListingDao).upsertListing(null, (draft) => {
    Object.assign(draft, { listingId: 6, ...answers });
  });
  store.set(shownGalleryAtom, undefined);
  store.set(openListingCreationAtom, {});
  store.set(listingCreationIdAtom, next.id);
  await waitFor(() => expect(store.get(galleryUIAtom).listingId).toBe(6));
}
