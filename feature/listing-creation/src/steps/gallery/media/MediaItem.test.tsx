import type { VideoProps } from '@platform/video';
import { StarOutline } from '@tessel/icons';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { sentPhotos } from '../../../base/sentPhotos';
import { MediaSection } from '../../../data/media/codes';
import { showInWizard } from '../../../kit/frame/testing/showInWizard';
import { UploadedMedia } from '../sections/UploadedMedia';
import { openGallery } from '../testing/openGallery';
import type { GalleryItem, Medium } from './GalleryItem';
import { MediaItem } from './MediaItem';

const players: VideoProps[] = [];
jest.mock('@platform/video', () => ({
  Video: (props: VideoProps) => {
    const { useState } = jest.requireActual('react');
    useState(() => mockPlayer(props));
    return null;
  },
}));
const mockPlayer = (props: VideoProps) => players.push(props);

beforeEach(() => {
  jest.useFakeTimers();
  players.length = 0;
});
afterEach(() => jest.useRealTimers());

const menu = [{ id: 'cover', title: 'Cover', icon: StarOutline, onPress: () => {} }];

function show(medium: Partial<Medium>, item: Partial<GalleryItem> = {}) {
  const onOpenMenu = jest.fn();
  const shown = { medium: { id: 1, ...medium }, menu, ...item };
  render(<MediaItem item={shown} id="photos" showColumns onOpenMenu={onOpenMenu} />);
  return { onOpenMenu };
}

test('two quick presses open the menu once', () => {
  const { onOpenMenu } = show({ V350: 'a.jpg' });
  const press = () => fireEvent.press(screen.getByTestId('test-photos-edit-1-button'));
  press();
  jest.advanceTimersByTime(499);
  press();
  expect(onOpenMenu.mock.calls).toEqual([[menu]]);
  jest.advanceTimersByTime(1);
  press();
  expect(onOpenMenu).toHaveBeenCalledTimes(2);
});

test('a photo shows from the phone, and from the service once its file is gone', () => {
  sentPhotos.add('https://m.example/1', 'file:///1.jpg');
  show({ V150: 'https://m.example/1' });
  const photo = () => screen.getByTestId('test-photos-1');
  expect(photo()).toHaveProp('source', [{ uri: 'file:///1.jpg' }]);
  fireEvent(photo(), 'error', { nativeEvent: {} });
  expect(photo()).toHaveProp('source', [{ uri: 'https://m.example/1' }]);
});

test.each([
  ['ACT', true],
  ['SUSP', false],
])('a photo that is %s shows its label: %s', (statusCode, isShown) => {
  show({ V350: 'a.jpg', statusCode }, { label: 'Kitchen' });
  expect(screen.queryByText('Kitchen') !== null).toBe(isShown);
});

test.each([
  [39, 0],
  [40, 1],
])('%d photos say that there is no room for more: %d', async (photos, notes) => {
  jest.useRealTimers();
  const mediaListing = Array.from({ length: photos }, (_, id) => ({
    ...{ id, sortOrder: id + 1, statusCode: 'ACT', caption: id === 0 ? 'Exterior' : '' },
  }));
  const gallery = await openGallery({ mediaListing });
  const photosOnly = { section: MediaSection.Photo, onAdd() {}, onOpenMenu() {} };
  await showInWizard(gallery, <UploadedMedia {...photosOnly} />);
  expect(screen.queryAllByText('40 photos, the most a listing can have')).toHaveLength(notes);
  for (const name of ['More: Exterior', 'More: 2']) {
    expect(screen.getByRole('button', { name })).toBeOnTheScreen();
  }
});

test('a video waits for a tap, and is tried once more when it fails', () => {
  show({ file: 'a.mp4', thumb: 'a.jpg' });
  expect(players).toHaveLength(0);
  fireEvent.press(screen.getByTestId('test-photos-1-thumbnail-pressable'));
  expect(players).toMatchObject([{ source: 'a.mp4', paused: false }]);

  for (const count of [2, 2]) {
    players.at(-1)?.onError?.(new Error('not there yet'));
    act(() => jest.advanceTimersByTime(1000));
    expect(players).toHaveLength(count);
  }
});
