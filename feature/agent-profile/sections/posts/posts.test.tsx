import { photos } from '@platform/photos';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { profilesOf } from '../../../../sandbox/data/agentProfiles';
import { agentProfileAtom } from '../../state/profileAtoms';
import { launch, sandbox, until } from '../../testing/sandbox';
import { showInProfile } from '../../testing/showInProfile';
import { CreatePost } from './form/CreatePost';
import { PostsDetails } from './list/PostsDetails';
import { PostScreen } from './post/PostScreen';

jest.mock('@platform/uploads/fileField');
jest.mock('@platform/photos', () => ({ photos: { pick: jest.fn() } }));

const user = userEvent.setup();
const posts = () => profilesOf(sandbox.world).get(1001)?.posts ?? [];

async function open(part: React.ReactNode, params?: object) {
  const { store } = launch();
  await act(() => until(store, agentProfileAtom, Boolean));
  await showInProfile(store, part, params);
}

const save = () => screen.getByTestId('save-button');
const photo = { uri: 'file:///a.jpg', fileName: 'a.jpg', mimeType: 'image/jpeg' };

test('the section shows the posts, and opens them and the form of a new one', async () => {
  jest.mocked(photos.pick).mockResolvedValue([{ ...photo, width: 1, height: 1 }]);
  await open(<PostsDetails />);
  expect(screen.getByText('harbour-hill.example')).toBeOnTheScreen();

  await user.press(screen.getByTestId('add-post'));
  await user.press(await screen.findByTestId('new-photo-post'));

  expect(await screen.findByText(/CREATE_POST/)).toHaveTextContent(
    `routes/CREATE_POST ${JSON.stringify({ postType: 'photo', data: photo })}`,
  );
});

test('an agent whose package holds no posts is led to a larger one', async () => {
  Object.assign(profilesOf(sandbox.world).get(1001) ?? {}, { posts: undefined });
  await open(<PostsDetails />);
  expect(screen.getByText('Posts are part of a larger package.')).toBeOnTheScreen();
  await user.press(screen.getByTestId('add-post'));
  expect(await screen.findByText(/PACK_UPGRADE/)).toBeOnTheScreen();
});

test('a photo is checked, uploaded and posted', async () => {
  await open(<CreatePost />, { postType: 'photo', data: photo });
  await user.type(screen.getByTestId('post-title-input'), 'Open house');
  await waitFor(() => expect(save()).toBeEnabled());
  await user.press(save());

  expect(await screen.findByText('Saved')).toBeOnTheScreen();
  expect(posts()[0]).toMatchObject({
    title: 'Open house',
    featuredMedia: [{ mimeType: 'image/jpeg', mediaUrl: expect.stringContaining('/media/files') }],
  });
});

test('a post that is on its way arrives, though its agent has followed a message', async () => {
  await open(<CreatePost />, { postType: 'photo', data: photo });
  await user.type(screen.getByTestId('post-title-input'), 'Open house');
  await waitFor(() => expect(save()).toBeEnabled());
  sandbox.faults.order({ request: 'POST .*/v0/original', hold: true });
  await user.press(save());

  await screen.unmountAsync();
  sandbox.faults.release();

  await waitFor(() => expect(posts()[0]).toMatchObject({ title: 'Open house' }));
});

test.each([
  ['breaks the guidelines', { ...photo, fileName: 'forbidden.jpg' }, /content guidelines/],
  ['is of another type', { ...photo, mimeType: 'image/heic' }, /JPG or PNG/],
])('a photo that %s gives way to another one', async (_, data, reason) => {
  await open(<CreatePost />, { postType: 'photo', data });
  await user.type(screen.getByTestId('post-title-input'), 'Open house');

  expect(await screen.findByText(reason)).toBeOnTheScreen();
  expect(save()).toBeDisabled();
  expect(screen.queryByText('Try again')).toBeNull();

  jest.mocked(photos.pick).mockResolvedValue([{ ...photo, width: 1, height: 1 }]);
  await user.press(screen.getByTestId('change-post-medium'));
  await waitFor(() => expect(save()).toBeEnabled());
  expect(screen.getByTestId('post-title-input')).toHaveProp('value', 'Open house');
});

test.each([
  ['photo', 'image'],
  ['document', 'document'],
])('a %s whose check fails can be checked again', async (postType) => {
  sandbox.faults.order({ request: 'POST /media-moderation', status: 500 });
  const data = postType === 'photo' ? photo : { uri: 'file:///a.pdf', name: 'a.pdf' };
  await open(<CreatePost />, { postType, data });
  await user.type(screen.getByTestId('post-title-input'), 'Open house');

  await user.press(await screen.findByText('Try again'));

  await waitFor(() => expect(save()).toBeEnabled());
});

test('a link post takes its texts from the page, within their limits', async () => {
  const page = `<title>${'Long title '.repeat(9)}</title><meta name="description" content="Why">`;
  jest
    .spyOn(global, 'fetch')
    .mockImplementation(
      async () => new Response(page, { headers: { 'Content-Type': 'text/html' } }),
    );
  await open(<CreatePost />, { postType: 'link' });

  await user.type(screen.getByTestId('post-link-input'), 'homes.example');
  expect(screen.getByText(/full address/)).toBeOnTheScreen();
  await user.clear(screen.getByTestId('post-link-input'));
  await user.type(screen.getByTestId('post-link-input'), 'https://homes.example');
  await user.press(screen.getByTestId('generate-preview'));

  const drawing = { ...photo, mimeType: 'image/gif', width: 1, height: 1 };
  jest.mocked(photos.pick).mockResolvedValue([drawing]);
  await user.press(screen.getByTestId('change-post-medium'));
  expect(await screen.findByText(/Unable to check/)).toBeOnTheScreen();
  await user.press(screen.getByTestId('generate-preview'));
  await waitFor(() => expect(screen.queryByText(/Unable to check/)).toBeNull());
  await user.press(save());

  expect(await screen.findByText('Saved')).toBeOnTheScreen();
  expect(posts()[0]).toMatchObject({
    title: 'Long title '.repeat(9).slice(0, 50).trim(),
    description: 'Why',
    link: 'https://homes.example',
    featuredMedia: [],
  });
});

test('a post is deleted after a question, and stays when that fails', async () => {
  await open(<PostScreen />, { postId: '9001' });
  sandbox.faults.order({ request: 'DELETE .*/posts', status: 500 });

  const remove = async () => {
    await user.press(screen.getByTestId('delete-post'));
    await user.press(await screen.findByTestId('confirmation-modal-confirm-button'));
  };
  await remove();
  expect(await screen.findByText('The post could not be deleted')).toBeOnTheScreen();
  expect(posts()).toHaveLength(1);

  await remove();
  expect(await screen.findByText('Deleted')).toBeOnTheScreen();
  expect(posts()).toHaveLength(0);
  expect(screen.getByText(/before/)).toBeOnTheScreen();
});
