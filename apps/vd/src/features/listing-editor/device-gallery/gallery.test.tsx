/*
 * Runs the album and gallery screens in a real navigation stack against a photo library kept in
 * memory. Each test fills the library variable, opens the album list through open and then acts by
 * touch and by what is on screen. The fakes read that variable at each call, so a test can change
 * the phone's content midway by assigning it again. One test leaves the screens out and drives the
 * selection hook alone.
 */
import { showActionSheet } from '@platform/dialogs';
import { permissions } from '@platform/permissions';
import { type LibraryMedium, photoLibrary } from '@platform/photos';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import { renderInApp } from '@vd/app/testing/renderInApp';
import { MediaClass } from '@vd/base/constants/mediaCodes';
import { AppStore } from '@vd/domain/AppStore';
import { RouteStack } from '@vd/kit/navigation/RouteStack';
import { withHeader } from '@vd/kit/navigation/screenOptions';
import dayjs from 'dayjs';
import { AlbumsScreen } from './AlbumsScreen';
import { pickedAsset } from './fetching/DeviceMediaAsset';
import { GalleryScreen } from './GalleryScreen';
import { useSelection } from './useSelection';

jest.mock('@platform/dialogs');

/**
 * The name makes the uri, and the uri becomes the id of the asset, so names within an album have
 * to differ.
 */
const photo = (fileName: string, daysAgo = 0): LibraryMedium => ({
  uri: `file:///${fileName}`,
  fileName,
  type: fileName.endsWith('mp4') ? 'video' : 'photo',
  modified: dayjs().subtract(daysAgo, 'day').unix(),
  duration: 65,
});

const onAddPress = jest.fn();
/**
 * With 18 of 20 uploaded, two more can be chosen; the test of the limit counts on this.
 */
const params = {
  onAddPress,
  mediaClass: MediaClass.UploadedPhoto,
  limit: 20,
  currentlyUploaded: 18,
};

/** By album; the whole library is "". */
let library: Record<string, LibraryMedium[] | 'broken'>;

beforeEach(() => {
  // Clears the recorded calls but not the implementations, which is why the library's fakes are
  // set again below for each test.
  jest.clearAllMocks();
  jest.spyOn(console, 'warn').mockImplementation(); // of functions among the parameters
  jest
    .spyOn(photoLibrary, 'albums')
    .mockImplementation(async () =>
      Object.keys(library).flatMap((id) => (id ? { id, title: id, count: 1 } : [])),
    );
  jest
    .spyOn(photoLibrary, 'page')
    .mockImplementation(async ({ album = '', amount, after = '0' }) => {
      const media = library[album] ?? [];
      if (media === 'broken') throw new Error('no access');
      // The cursor is an index written as text. For two media read one by one, the first page ends
      // at 1 and gives "1" as next; the second ends at 2 and gives none.
      const end = Number(after) + amount;
      return {
        media: media.slice(Number(after), end),
        next: end < media.length ? String(end) : undefined,
      };
    });
});

async function open(features = {}, access = {}) {
  const store = new AppStore();
  // Set before rendering, so the screens see the flags from their first render.
  store.features.data = features;
  const routes = {
    Albums: {
      screen: AlbumsScreen as never,
      options: withHeader,
      initialParams: { ...params, ...access },
    },
    MediaGallery: { screen: GalleryScreen as never, options: withHeader },
  };
  await renderInApp(
    store,
    <NavigationContainer>
      <RouteStack routes={routes} initialRouteName="Albums" />
    </NavigationContainer>,
  );
}

const newLogic = { 'mobile-new-android-gallery-logic': true, 'mobile-new-ios-gallery-logic': true };
const albums = () =>
  screen.queryAllByTestId(/^test-album-.*-title$/).map((it) => it.props.children);

test.each([
  [{}, ['Camera']],
  [newLogic, ['All photos', 'Camera']],
])('with %j the albums are %j: those that have a photo to show', async (features, titles) => {
  // Camera gets its cover from its second file, after the webp is passed over, while Memes has
  // nothing to show. The whole library has no cover either, but the new logic keeps its album all
  // the same.
  library = {
    '': [photo('a.gif')],
    Camera: [photo('a.webp'), photo('b.jpg')],
    Memes: [photo('c.gif')],
  };
  await open(features);
  await waitFor(() => expect(screen.queryByTestId('test-albums-loader')).toBeNull());
  expect(albums()).toEqual(titles);
});

test('a slow album does not hold up the others', async () => {
  // Has to come before open, so that the time limit of the covers is set on the fake clock.
  jest.useFakeTimers();
  library = { '': [photo('a.jpg')], Slow: [photo('b.jpg')], Camera: [photo('c.jpg')] };
  const page = jest.mocked(photoLibrary.page).getMockImplementation();
  // Only the cover of Slow never arrives; other queries go on to the fake from beforeEach.
  jest
    .mocked(photoLibrary.page)
    .mockImplementation((query) =>
      query.album === 'Slow' ? new Promise(() => {}) : (page?.(query) ?? Promise.reject()),
    );
  await open(newLogic);
  // Longer than the 5 seconds an album's cover may take, so Slow is given up and Camera gets its
  // turn.
  await act(() => jest.advanceTimersByTimeAsync(6000));
  expect(albums()).toEqual(['All photos', 'Camera']);
  jest.useRealTimers();
});

test('several photos are chosen up to the limit, and handed over once', async () => {
  const recent = ['a.jpg', 'b.jpg', 'c.jpg', 'd.jpg'].map((name) => photo(name));
  // A photo of 800 days ago falls in an earlier year, so its section is titled with that year.
  library = { '': [...recent, photo('old.jpg', 800)], Camera: [] };
  await open();
  fireEvent.press(await screen.findByRole('button', { name: 'All photos' }));
  await waitFor(() => expect(screen.getAllByLabelText('Photo')).toHaveLength(5));
  expect(screen.getByText('Recent')).toBeVisible();
  expect(screen.getByText(dayjs().subtract(800, 'day').format('YYYY'))).toBeVisible();

  const touch = (place: number, event = 'press') => {
    // Looked up anew at each touch, as earlier touches may have redrawn the list.
    const item = screen.getAllByLabelText('Photo')[place];
    if (item) fireEvent(item, event);
  };
  // The long press starts choosing several; the presses after it add to the choice.
  touch(0, 'longPress');
  touch(1);
  touch(2); // one too many
  expect(screen.getByText('2 selected')).toBeVisible();
  fireEvent.press(screen.getByRole('button', { name: 'OK' }));
  await waitFor(() => expect(onAddPress).toHaveBeenCalledTimes(1));
  // The map keeps the order of choosing, and the refused third photo is not in it.
  expect([...onAddPress.mock.calls[0][0].keys()]).toEqual(['file:///a.jpg', 'file:///b.jpg']);

  touch(1);
  // Gives a second call time to arrive, so that the count below would show it.
  await new Promise((resolve) => setTimeout(resolve, 200));
  expect(onAddPress).toHaveBeenCalledTimes(1);

  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  // Once choosing is closed, a single press hands over that one photo, without the earlier ones.
  touch(3);
  expect([...onAddPress.mock.calls[1][0].keys()]).toEqual(['file:///d.jpg']);
});

test('touches that come faster than the screen is drawn all count, and redraw no other picture', async () => {
  const onLimitReached = jest.fn();
  const { result } = await renderHook(() => useSelection(2, onLimitReached));
  // Taken once and used for all three touches, with no render in between, so the limit can't rest
  // on values from a render.
  const { toggle } = result.current;
  await act(async () => {
    for (const uri of ['a', 'b', 'c']) toggle(pickedAsset({ uri, width: 1, height: 1 }, 'image'));
  });
  expect([...result.current.selection.keys()]).toEqual(['a', 'b']);
  expect(onLimitReached).toHaveBeenCalledTimes(1);
  // ListItem compares its handlers by identity, so a new function here would redraw the tiles that
  // get it.
  expect(result.current.toggle).toBe(toggle);
});

test('an album that the phone does not hand out can be read again', async () => {
  library = { '': [photo('a.jpg')] };
  await open();
  const album = await screen.findByRole('button', { name: 'All photos' });
  // Broken only after the album list is there, so it is the reading of the media that fails.
  library = { '': 'broken' };
  fireEvent.press(album);
  const retry = await screen.findByText('Retry');
  library = { '': [photo('a.jpg')] };
  fireEvent.press(retry);
  expect(await screen.findByLabelText('Photo')).toBeVisible();
});

test('photos that the agent lets the app see are there at once', async () => {
  library = { '': [photo('a.jpg')] };
  jest.spyOn(permissions, 'chooseVisiblePhotos').mockImplementation(async () => {
    library = { '': [photo('a.jpg'), photo('b.jpg')] };
  });
  // Presses the first choice of the sheet as soon as it is shown.
  jest.mocked(showActionSheet).mockImplementation(([first]) => first?.onPress?.());
  await open({}, { isLimitedAccess: true });
  fireEvent.press(await screen.findByRole('button', { name: 'All photos' }));
  await screen.findByLabelText('Photo');
  fireEvent.press(screen.getByRole('link', { name: 'Manage' }));
  // The second photo has to appear without the album being opened again.
  await waitFor(() => expect(screen.getAllByLabelText('Photo')).toHaveLength(2));
});
