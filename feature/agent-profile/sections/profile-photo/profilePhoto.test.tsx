/*
 * Runs the photo and frame screens against a sandbox, and checks both what they show and what the
 * sandbox has stored afterwards. Picking, drawing and the making of framed files are mocked, so no
 * real image is processed. Most tests open a store with a loaded profile, render one editor in it
 * and press its buttons by their text.
 */
import { AgentProfileDao } from '@core/local-database';
import { drawOver } from '@platform/drawing';
import { type PickedMedium, photos } from '@platform/photos';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { profilesOf } from '../../../../sandbox/data/agentProfiles';
import { type Medium, mediaOf } from '../../../../sandbox/data/media';
import { agentProfileAtom } from '../../state/profileAtoms';
import { launch, sandbox, until } from '../../testing/sandbox';
import { showInProfile, track } from '../../testing/showInProfile';
import { EditProfileFrame } from './EditProfileFrame';
import { EditProfilePhoto } from './EditProfilePhoto';
import { FrameType } from './FrameType';
import { avatarFile } from './framing/avatar';
import { generateFramedImageFile } from './framing/generateFramedImageFile';
import { agentFrameTypeAtom, profileDetailsAtom } from './profileDetailsAtoms';

jest.mock('@platform/uploads/fileField');
jest.mock('@platform/photos', () => ({ photos: { pick: jest.fn() } }));
// Replaced as a whole, so a test decides whether the framed file is made or fails.
jest.mock('./framing/generateFramedImageFile');
// avatarFile itself stays real; what it hands to drawOver is what gets checked.
jest.mock('@platform/drawing', () => ({ drawOver: jest.fn() }));

/**
 * 10,485,760 bytes. A photo of exactly this size is still accepted, as the last case below shows.
 */
const limit = 10 * 1024 * 1024;
const user = userEvent.setup();

async function open() {
  const { store } = launch();
  // Waits until the profile is there, since the editors read it from this store.
  await act(() => until(store, agentProfileAtom, Boolean));
  return store;
}

const photosOfAgent = () => mediaOf(sandbox.world).of(1001, 'APHO');

// The first photo is wrong in both type and size and must be told about its type, so that is
// judged first. An unknown size is refused like one that is too large. The last case has its
// ending in capitals and no name, and goes on to cropping as "file".
test.each<[string, Partial<PickedMedium>, RegExp]>([
  ['of another type', { uri: 'file:///a.heic', fileSize: limit + 1 }, /JPG or PNG/],
  ['without a type', { uri: 'file', fileSize: 5 }, /JPG or PNG/],
  ['too large', { uri: 'file:///a.jpg', fileSize: limit + 1 }, /10 MB/],
  ['of unknown size', { uri: 'file:///a.jpg' }, /10 MB/],
  ['of the largest size', { uri: 'file:///a.JPG', fileSize: limit }, /CROP.*"name":"file"/],
])('a photo %s is judged before it is cropped', async (_, photo, expected) => {
  const store = await open();
  await showInProfile(store, <EditProfilePhoto />);
  jest.mocked(photos.pick).mockResolvedValue([photo as PickedMedium]);

  await user.press(screen.getByText('New photo'));

  expect(await screen.findByText(expected)).toBeTruthy();
  // Tracked once for the photo that goes on to cropping, and not at all for the refused ones.
  expect(track).toHaveBeenCalledTimes(expected.source.startsWith('CROP') ? 1 : 0);
});

test('a cropped photo is uploaded by itself, and again when that fails', async () => {
  const store = await open();
  // Meets the upload that starts by itself; the later press on Save is expected to succeed.
  sandbox.faults.order({ request: 'POST .*/v0/original', status: 500 });
  const data = { uri: 'file:///cropped.jpg', originalUri: 'file:///a.jpg', name: 'a.jpg' };
  await showInProfile(store, <EditProfilePhoto />, { data, autoUploadAfterCrop: true });

  expect(await screen.findByText(/^Your changes could not be saved/)).toBeTruthy();
  // Still the one photo the agent began with: the failed upload has added nothing.
  expect(photosOfAgent()).toHaveLength(1);
  await user.press(screen.getByText('Save'));

  await waitFor(() => expect(photosOfAgent()).toHaveLength(2));
  // Printing what is still there would take longer than the request that is waited for.
  await waitFor(() => expect(Boolean(screen.queryByText('Save'))).toBe(false));
});

test('a deleted photo does not make room for an earlier one', async () => {
  const [photo] = photosOfAgent() as [Medium];
  // Two more photos behind the first, which could move up once it is gone.
  for (const sortOrder of [2, 3]) mediaOf(sandbox.world).add({ ...photo, sortOrder });
  const store = await open();
  // Removed after the profile was loaded, so the screen still shows a photo that the sandbox no
  // longer has. Deleting must cope with that and clear the other two.
  mediaOf(sandbox.world).remove(photo.id); // by an attempt that was cut off, for example
  await showInProfile(store, <EditProfilePhoto />);

  await user.press(screen.getByText('Delete'));
  await screen.findByText('Delete your profile photo?');
  await user.press(screen.getByText('Delete'));

  expect(await screen.findByText('Deleted')).toBeTruthy();
  expect(photosOfAgent()).toEqual([]);
  expect(store.get(profileDetailsAtom).profileImage).toBeUndefined();
});

test('an agent with the default picture can only frame it, or choose a photo', async () => {
  const { store, container } = launch();
  await act(() => until(store, agentProfileAtom, Boolean));
  // The query after the name must not keep the address from being recognised as the default
  // picture.
  const mediaUrl = 'https://static.example/agent-profile-picture-default.svg?v=2';
  await act(async () => {
    const profileImage = [{ mediaId: 5, mediaUrl }] as never;
    // Written to the local database, from which the open profile is expected to take it up.
    await container.get(AgentProfileDao).upsertAgentProfile({ profileImage });
  });
  await showInProfile(store, <EditProfilePhoto />);

  for (const name of ['Crop', 'Delete'])
    expect(screen.getByRole('button', { name })).toBeDisabled();
  await user.press(screen.getByText('Frame'));

  // The empty parameters show that no address of a photo is passed on to the frame screen.
  expect(await screen.findByText('routes/EDIT_PROFILE_FRAME_SCREEN {}')).toBeTruthy();
});

// The scale is 512 divided by the shorter side of the viewBox. The first picture is 128 by 256, so
// 512 / 128 = 4; the second gets a 404, and the built-in avatar of 16 by 16 gives 512 / 16 = 32.
test.each([
  ['of its own size', '<svg viewBox="0 0 128 256" fill="red"><rect/></svg>', 'scale(4)'],
  ['that cannot be had', undefined, 'scale(32)'],
])('a default picture %s fills the frame', async (_, svg, scale) => {
  jest.spyOn(global, 'fetch').mockResolvedValue(new Response(svg, { status: svg ? 200 : 404 }));

  await avatarFile();

  expect(drawOver).toHaveBeenLastCalledWith(
    expect.any(String),
    expect.stringContaining(scale),
    512,
  );
});

test('a frame is saved with the photo, but never over one that cannot be read', async () => {
  const store = await open();
  await showInProfile(store, <EditProfileFrame />, { uri: 'https://photo.example/1' });
  const generate = jest.mocked(generateFramedImageFile);
  // The failure comes before anything is sent, so the count of photos below must stay at one.
  generate.mockRejectedValue(new Error('The photo cannot be read.'));

  await user.press(screen.getByTestId('edit-profile-frame-option-call_now'));
  await user.press(screen.getByText('Apply'));
  expect(await screen.findByText(/^Your changes could not be saved/)).toBeTruthy();
  expect(photosOfAgent()).toHaveLength(1);

  // The same screen is used again: the chosen frame has outlived the failure, and a second press
  // on Apply is enough.
  generate.mockResolvedValue({ framedUri: 'file:///f.jpg', originalUri: 'file:///o.jpg' });
  await user.press(screen.getByText('Apply'));

  expect(await screen.findByText(/AGENT_PROFILE_SCREEN/)).toBeTruthy();
  expect(photosOfAgent()).toHaveLength(2);
  // The upload alone would not set this; it shows that the record of the frame was written after
  // the picture.
  expect(profilesOf(sandbox.world).get(1001)?.frame.frameText).toBeTruthy();
  expect(store.get(agentFrameTypeAtom)).toBe(FrameType.CallNow);
  expect(store.get(profileDetailsAtom).awardTitle).toBe('Top Producer');
});
