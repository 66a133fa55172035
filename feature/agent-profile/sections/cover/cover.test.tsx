import { type PickedMedium, photos } from '@platform/photos';
import { StackActions } from '@react-navigation/native';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { type Medium, mediaOf } from '../../../../sandbox/data/media';
import type { Fault } from '../../../../sandbox/Faults';
import { Screen } from '../../Screen';
import { carouselMediaAtom } from '../../state/profileAtoms';
import { launch, sandbox, until } from '../../testing/sandbox';
import { navigation, showInProfile, track } from '../../testing/showInProfile';
import { EditProfilePhoto } from '../profile-photo/EditProfilePhoto';
import { CoverMediaSection } from './CoverMediaSection';
import { ImagePreviewScreen } from './editing/ImagePreviewScreen';
import { croppedUrlAtom, uploadedImageUriAtom } from './editing/imagePreviewAtoms';
import { PreviewMode } from './editing/PreviewMode';
import { SlideshowPreviewScreen } from './slideshow/SlideshowPreviewScreen';
import { cropItemAtom, initSlideshowItemsAtom } from './slideshow/slideshowAtoms';
import { AddBackgroundVideo } from './video/AddBackgroundVideo';
import { CoverMediaScreen } from './viewer/CoverMediaScreen';

jest.mock('@platform/uploads/fileField');
jest.mock('@platform/photos', () => ({ photos: { pick: jest.fn() } }));
const mockDownload = jest.fn();
jest.mock('@platform/files', () => ({
  files: { size: async () => 5, download: async () => mockDownload() },
}));
const mockVideo = jest.fn((_: { source: string; paused: boolean }) => null);
jest.mock('@platform/video', () => ({ Video: (props: never) => mockVideo(props) }));

const user = userEvent.setup();
const cover = () => mediaOf(sandbox.world).of(1001, 'ABGPH', 'ABVID');
const idsOf = (media: Medium[]) => media.map(({ id }) => id);

const picked = (...names: string[]) =>
  jest
    .mocked(photos.pick)
    .mockResolvedValue(
      names.map((name) => ({ uri: `file:///${name}`, mimeType: 'image/jpeg' }) as PickedMedium),
    );

/** The agent's cover holds this many photos. */
async function open(count = 1) {
  const media = mediaOf(sandbox.world);
  for (let i = 1; i < count; i += 1) {
    media.add({ ...(cover()[0] as Medium), id: undefined, sortOrder: i + 1 } as never);
  }
  const { store } = launch();
  await act(() => until(store, carouselMediaAtom, Boolean));
  return store;
}

/** Until the guidelines have been asked, the button waits. */
const isChecked = () => waitFor(() => expect(screen.getByTestId('save-button')).not.toBeBusy());

test('a new cover photo takes the place of a whole slideshow, once it can be uploaded', async () => {
  const store = await open(3);
  store.set(uploadedImageUriAtom, 'file:///new.jpg');
  store.set(croppedUrlAtom, 'file:///cut.jpg');
  await showInProfile(store, <ImagePreviewScreen />, { mode: PreviewMode.New });
  await isChecked();

  sandbox.faults.order({ request: 'POST .*/v0/original', status: 500 });
  await user.press(screen.getByTestId('save-button'));
  expect(
    await screen.findByText(/new photos are not saved yet. Those that they replace/),
  ).toBeTruthy();
  expect(store.get(carouselMediaAtom)).toEqual([]);
  await user.press(screen.getByTestId('save-button'));

  expect(await screen.findByText(/AGENT_PROFILE_SCREEN/)).toBeTruthy();
  expect(cover()).toMatchObject([{ caption: 'new.jpg', modified: expect.any(File) }]);
});

test.each<[string, Fault]>([
  [
    'the profile cannot be read after it',
    { request: 'GET .*/agent-profile', status: 500, times: 9 },
  ],
  ['its answer gets lost', { request: 'POST .*/v0/original', isLost: true }],
  ['the service is still at it', { request: 'POST .*/v0/original', isLost: true, delay: 500 }],
])('a new cover that arrives is saved, though %s', async (_, fault) => {
  const store = await open();
  store.set(uploadedImageUriAtom, 'file:///new.jpg');
  store.set(croppedUrlAtom, 'file:///cut.jpg');
  await showInProfile(store, <ImagePreviewScreen />, { mode: PreviewMode.New });
  await isChecked();

  sandbox.faults.order(fault);
  await user.press(screen.getByTestId('save-button'));

  expect(await screen.findByText('Saved')).toBeTruthy();
  expect(cover()).toMatchObject([{ caption: 'new.jpg' }]);
});

test('a new cover whose answer got lost is looked for until somebody answers', async () => {
  const store = await open();
  store.set(uploadedImageUriAtom, 'file:///new.jpg');
  store.set(croppedUrlAtom, 'file:///cut.jpg');
  await showInProfile(store, <ImagePreviewScreen />, { mode: PreviewMode.New });
  await isChecked();

  sandbox.faults.order({ request: 'POST .*/v0/original', isLost: true });
  // The first one follows the deletion of the old photo.
  sandbox.faults.order({ request: 'GET .*/agent-profile', drop: true, times: 2 });
  await user.press(screen.getByTestId('save-button'));

  expect(await screen.findByText('Saved')).toBeTruthy();
});

test('photos of a failed save that arrive later are not in the slideshow twice', async () => {
  const store = await open(2);
  store.set(initSlideshowItemsAtom, store.get(carouselMediaAtom) ?? []);
  await showInProfile(store, <SlideshowPreviewScreen />, { mode: PreviewMode.Existing });
  picked('one.jpg');
  await user.press(screen.getByText('Add'));
  expect(await screen.findByLabelText('Photo 3')).toBeTruthy();
  await isChecked();

  sandbox.faults.order({ request: 'POST .*/v0/original', drop: true });
  await user.press(screen.getByTestId('save-button'));
  expect(await screen.findByText('Your changes could not be saved')).toBeTruthy();
  mediaOf(sandbox.world).add({ ...(cover()[0] as Medium), id: undefined, sortOrder: 3 } as never);
  await user.press(screen.getByTestId('save-button'));

  expect(await screen.findByText('Saved')).toBeTruthy();
  expect(cover()).toHaveLength(3);
});

test('photos from another phone stay when one is added after a failed save', async () => {
  const store = await open(2);
  const stored = store.get(carouselMediaAtom) ?? [];
  await showInProfile(store, <SlideshowPreviewScreen />, { mode: PreviewMode.Existing });
  const saveWith = async (name: string) => {
    act(() => store.set(initSlideshowItemsAtom, stored));
    picked(name);
    await user.press(screen.getByText('Add'));
    await isChecked();
    await user.press(screen.getByTestId('save-button'));
  };
  sandbox.faults.order({ request: 'POST .*/v0/original', drop: true });
  await saveWith('one.jpg');
  expect(await screen.findByText('Your changes could not be saved')).toBeTruthy();
  mediaOf(sandbox.world).add({ ...(cover()[0] as Medium), id: undefined, sortOrder: 3 } as never);

  await saveWith('two.jpg');

  expect(await screen.findByText('Saved')).toBeTruthy();
  expect(cover()).toHaveLength(4);
});

test('a new photo that was not saved after all leaves the stored one as it is', async () => {
  const store = await open();
  store.set(uploadedImageUriAtom, 'file:///new.jpg');
  store.set(croppedUrlAtom, 'file:///cut.jpg');
  await showInProfile(store, <ImagePreviewScreen />, { mode: PreviewMode.Existing });
  expect(screen.getByTestId('save-button')).toBeDisabled();
});

test.each([
  ['cover', <ImagePreviewScreen key="cover" />],
  ['profile', <EditProfilePhoto key="profile" />],
])('a %s photo that arrives after the agent has gone back is not cropped', async (_, editor) => {
  const store = await open();
  let arrive = (_uri: string) => {};
  mockDownload.mockReturnValue(new Promise((resolve) => (arrive = resolve)));
  await showInProfile(store, editor, { mode: PreviewMode.Existing });
  await user.press(screen.getByText('Crop'));
  await user.press(screen.getByTestId('header-back-button'));

  await act(async () => arrive('file:///stored.jpg'));

  expect(screen.getByText(/^before/)).toBeTruthy();
  expect(screen.queryByText(/CROP_IMAGE_SCREEN/)).toBeNull();
});

test('a photo that breaks the guidelines cannot be saved', async () => {
  const store = await open();
  store.set(uploadedImageUriAtom, 'file:///new.jpg');
  store.set(croppedUrlAtom, 'file:///forbidden.jpg');
  await showInProfile(store, <ImagePreviewScreen />, { mode: PreviewMode.New });

  expect(await screen.findByText(/does not follow our content guidelines/)).toBeTruthy();
  expect(screen.getByTestId('save-button')).toBeDisabled();
});

test('a save waits for the check of new photos alone, and not for long', async () => {
  const store = await open(2);
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  const never = new Promise(() => {});
  mockDownload.mockReturnValueOnce(never).mockReturnValueOnce(never);
  store.set(initSlideshowItemsAtom, store.get(carouselMediaAtom) ?? []);
  await showInProfile(store, <SlideshowPreviewScreen />, { mode: PreviewMode.Existing });
  expect(screen.getByTestId('save-button')).not.toBeBusy();

  sandbox.faults.order({ request: 'POST .*agent-background', hold: true });
  picked('new.jpg');
  await userEvent.setup({ advanceTimers: jest.advanceTimersByTime }).press(screen.getByText('Add'));
  expect(screen.getByTestId('save-button')).toBeBusy();
  act(() => jest.advanceTimersByTime(20_000));
  expect(screen.getByTestId('save-button')).not.toBeBusy();
  jest.useRealTimers();
});

test('a slideshow is saved with its new crops, without what was removed, and with what was added', async () => {
  const store = await open(3);
  const [first, second, third] = idsOf(cover());
  store.set(initSlideshowItemsAtom, store.get(carouselMediaAtom) ?? []);
  store.set(cropItemAtom, second as number, 'file:///cut.jpg');
  await showInProfile(store, <SlideshowPreviewScreen />, { mode: PreviewMode.Existing });

  await user.press(screen.getByText('Remove'));
  picked('new.heic');
  await user.press(screen.getByText('Add'));
  expect(await screen.findByText(/JPG or PNG/)).toBeTruthy();
  picked('new.jpg');
  await user.press(screen.getByText('Add'));
  expect(await screen.findByLabelText('Photo 3')).toBeTruthy();
  await isChecked();
  await user.press(screen.getByTestId('save-button'));

  expect(await screen.findByText(/AGENT_PROFILE_SCREEN/)).toBeTruthy();
  expect(idsOf(cover())).toEqual([second, third, expect.any(Number)]);
  expect(idsOf(cover())).not.toContain(first);
  expect(cover().map(({ modified }) => Boolean(modified))).toEqual([true, false, false]);
});

test('photos of a save that failed halfway are not in the slideshow twice', async () => {
  const store = await open(2);
  store.set(initSlideshowItemsAtom, store.get(carouselMediaAtom) ?? []);
  await showInProfile(store, <SlideshowPreviewScreen />, { mode: PreviewMode.Existing });
  picked('one.jpg', 'two.jpg');
  await user.press(screen.getByText('Add'));
  expect(await screen.findByLabelText('Photo 4')).toBeTruthy();
  await isChecked();

  sandbox.faults.order({ request: 'POST .*/v0/original', status: 500 });
  await user.press(screen.getByTestId('save-button'));
  expect(await screen.findByText('Your changes could not be saved')).toBeTruthy();
  expect(cover()).toHaveLength(3);
  await user.press(screen.getByTestId('save-button'));

  expect(await screen.findByText(/AGENT_PROFILE_SCREEN/)).toBeTruthy();
  expect(cover()).toHaveLength(4);
});

test('an agent who has gone on while photos are sent stays there, and trying again adds none twice', async () => {
  const store = await open(2);
  store.set(initSlideshowItemsAtom, store.get(carouselMediaAtom) ?? []);
  await showInProfile(store, <SlideshowPreviewScreen />, { mode: PreviewMode.Existing });
  picked('one.jpg', 'two.jpg');
  await user.press(screen.getByText('Add'));
  expect(await screen.findByLabelText('Photo 4')).toBeTruthy();
  await isChecked();

  sandbox.faults.order({ request: 'POST .*/v0/original', status: 500, hold: true });
  await user.press(screen.getByTestId('save-button'));
  await sandbox.faults.whenHeld();
  await act(async () => navigation.dispatch(StackActions.push(Screen.CreatePost)));
  sandbox.faults.release();
  expect(await screen.findByText('Your changes could not be saved')).toBeTruthy();
  await user.press(screen.getByText('Try again'));

  expect(await screen.findByText('Saved')).toBeTruthy();
  expect(cover()).toHaveLength(4);
  expect(screen.getByText(/CREATE_POST/)).toBeTruthy();
});

test('a slideshow needs two photos; it goes as a whole when the agent is sure', async () => {
  const store = await open(2);
  store.set(initSlideshowItemsAtom, store.get(carouselMediaAtom) ?? []);
  await showInProfile(store, <SlideshowPreviewScreen />, { mode: PreviewMode.Existing });

  await user.press(screen.getByText('Remove'));
  await user.press(screen.getByTestId('save-button'));
  expect(await screen.findByText('A slideshow needs two photos')).toBeTruthy();
  expect(cover()).toHaveLength(2);

  await user.press(screen.getByText('Delete all'));
  await user.press(await screen.findByText('Delete'));
  expect(await screen.findByText(/^before/)).toBeTruthy();
  expect(cover()).toHaveLength(0);
});

test.each([
  [['a.jpg'], /needs two photos/],
  [['a.jpg', 'b.heic'], /JPG or PNG/],
  [['a.jpg', 'b.png'], /SLIDESHOW_PREVIEW_SCREEN.*NEW/],
])('a slideshow begun with %s', async (names, expected) => {
  const store = await open();
  await showInProfile(store, <CoverMediaSection referer="https://portal.example" />);
  await user.press(screen.getByTestId('edit-cover'));
  picked(...names);
  await user.press(await screen.findByText('New slideshow'));
  expect(await screen.findByText(expected)).toBeTruthy();
});

test('a slideshow gives way to something else only when the agent is sure', async () => {
  await showInProfile(await open(2), <CoverMediaSection referer="https://portal.example" />);
  await user.press(screen.getByTestId('edit-cover'));
  for (const answer of ['Cancel', 'Replace']) {
    expect(screen.queryByText(/ADD_BACKGROUND_VIDEO/)).toBeNull();
    await user.press(await screen.findByText('Replace with a video'));
    await user.press(await screen.findByText(answer));
  }
  expect(await screen.findByText(/ADD_BACKGROUND_VIDEO/)).toBeTruthy();
});

test('the cover opens large, and its options say what they change', async () => {
  const store = await open(2);
  await showInProfile(store, <CoverMediaSection referer="https://portal.example" />);
  await user.press(screen.getByTestId('edit-cover'));
  await user.press(await screen.findByText('Edit slideshow'));
  expect(await screen.findByText(/SLIDESHOW_PREVIEW_SCREEN.*EXISTING/)).toBeTruthy();
  const eventData = { agent_id: 1001, package_type: 'PLATINUM', button: 'edit_slideshow' };
  expect(track.mock.calls.at(-1)?.[1]).toMatchObject({ eventData: { eventData } });
});

test('a linked video is played also where its type is that of its still image', async () => {
  const data = [{ mediaUrl: 'https://vimeo.com/1', mediaType: 'VTOUR', mimeType: 'image/jpeg' }];
  await showInProfile(await open(), <CoverMediaScreen />, { data });
  expect(screen.queryByTestId('tessel-image')).toBeNull();
});

test('of several videos only the one on show plays', async () => {
  const data = ['one.mp4', 'two.mp4'].map((mediaUrl) => ({ mediaUrl, mediaType: 'MOVIE' }));
  await showInProfile(await open(), <CoverMediaScreen />, { data });
  const isPaused = mockVideo.mock.calls.map(([{ source, paused }]) => [source, paused]);
  expect(Object.fromEntries(isPaused)).toEqual({ 'one.mp4': false, 'two.mp4': true });
});

test('a link to a video is checked before the agent goes on with it', async () => {
  const store = await open();
  await showInProfile(store, <AddBackgroundVideo />);
  const input = screen.getByTestId('video-link-input');
  await user.type(input, 'https://other.example/1');
  expect(screen.getByText(/Please enter a link/)).toBeTruthy();

  await user.clear(input);
  await user.paste(input, 'https://vimeo.com/123');
  await waitFor(() => expect(screen.getByText('Next')).toBeEnabled());
  await user.press(screen.getByText('Next'));

  expect(await screen.findByText(/VIDEO_PREVIEW_SCREEN.*"isLink":true/)).toBeTruthy();
});
