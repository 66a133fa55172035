import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Provider } from 'jotai';
import type { PropsWithChildren } from 'react';
import { alertAtom } from '../../../kit/alertAtoms';
import { galleryEventsAtom } from '../state/galleryEvents';
import { openGallery } from '../testing/openGallery';
import { useAiVideo } from './useAiVideo';

const track = jest.fn();
jest.mock('@core/analytics', () => ({ useScreenEventTracker: () => mockTrack }));
const mockTrack = (...event: unknown[]) => track(...event);

async function open(photos: number) {
  track.mockClear();
  const gallery = await openGallery({
    propertySubType: 'CONDO',
    primaryDescriptionText: 'a'.repeat(600),
    mediaListing: Array.from({ length: photos }, (_, id) => ({ id, statusCode: 'ACT' })),
  });
  const { store } = gallery;
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>{children}</Provider>
  );
  const { result } = renderHook(useAiVideo, { wrapper });
  expect(result.current.isOffered).toBe(true);
  return {
    ...gallery,
    video: () => result.current,
    press: () => act(async () => result.current.generate('Add Videos')),
    color: () => store.get(alertAtom)?.color,
    /** What was tracked, with what is said of it. */
    tracked: () =>
      track.mock.calls.map(([event, it]) => [event, it.reason ?? it.ai_video_button_location]),
  };
}

test('a video is asked for, and the agent sees that it is made', async () => {
  const { press, color, video, aiVideo, tracked, store } = await open(5);
  await press();
  expect(aiVideo.updateVideoGenerationIntent).toHaveBeenCalledWith(5);
  expect(color()).toBe('green');
  expect(video().isUnderWay).toBe(true);
  expect(store.get(galleryEventsAtom)).toMatchObject({
    hasAiVideoGenerationIntent: true,
    aiVideoCTALocation: 'Videos',
  });
  expect(tracked()).toEqual([['ai_video_generation', 'Add Videos']]);
});

test('a refusal is told, and the video can be asked for again', async () => {
  const { press, color, video, aiVideo, tracked } = await open(5);
  aiVideo.updateVideoGenerationIntent.mockRejectedValue(new Error('refused'));
  await press();
  await waitFor(() => expect(color()).toBe('red'));
  expect(video().isUnderWay).toBe(false);
  expect(tracked()).toContainEqual([
    'ai_video_generation_failure',
    'technical failure(server error)',
  ]);
});

test('without enough photos nothing is asked for', async () => {
  const { press, color, aiVideo, tracked, store } = await open(4);
  await press();
  expect(aiVideo.updateVideoGenerationIntent).not.toHaveBeenCalled();
  expect(color()).toBe('red');
  expect(store.get(galleryEventsAtom).needMoreImages).toBe(true);
  expect(tracked()).toEqual([
    ['ai_video_generation_failure', 'not enough photos'],
    ['ai_video_generation', 'Add Videos'],
  ]);
});
