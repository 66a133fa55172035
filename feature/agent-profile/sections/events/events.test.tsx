import { cropCompleteCallbackAtom } from '@feature/agent-profile/media/crop/cropCompleteCallbackAtom';
import { photos } from '@platform/photos';
import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen, userEvent, waitFor, within } from '@testing-library/react-native';
import { profilesOf } from '../../../../sandbox/data/agentProfiles';
import { agentProfileAtom } from '../../state/profileAtoms';
import { launch, sandbox, until } from '../../testing/sandbox';
import { navigation, showInProfile, track } from '../../testing/showInProfile';
import { EventDetails } from './EventDetails';
import { CreateEvent } from './form/CreateEvent';
import {
  defaultEvent,
  eventFormAtom,
  eventListingAtom,
  eventTimeAtom,
} from './form/eventFormAtoms';
import { SelectListing } from './form/SelectListing';

jest.mock('@platform/uploads/fileField');
jest.mock('@platform/photos', () => ({ photos: { pick: jest.fn() } }));

const user = userEvent.setup();
const events = () => profilesOf(sandbox.world).get(1001)?.events ?? [];

async function open(part: React.ReactNode) {
  const { store } = launch();
  await act(() => until(store, agentProfileAtom, Boolean));
  await showInProfile(store, part);
  return store;
}

const time = {
  startDate: '05-03-2031',
  startTime: '14:30:00',
  endDate: '05-03-2031',
  endTime: '16:00:00',
};
const save = () => screen.getByTestId('save-button');

test('an online event is created with its picture, and again when that fails', async () => {
  const picked = { uri: 'file:///a.PNG', fileSize: 5, mimeType: 'image/png', width: 4, height: 3 };
  jest.mocked(photos.pick).mockResolvedValue([picked]);
  const store = await open(<CreateEvent />);
  expect(screen.queryByTestId('event-name-input')).toBeNull();

  await user.press(screen.getByTestId('event-format-webinar'));
  expect(screen.queryByTestId('event-listing')).toBeNull();
  await user.type(screen.getByTestId('event-name-input'), 'Ask me anything');
  await user.type(screen.getByTestId('event-location-input'), 'Level 5');
  await user.press(screen.getByTestId('event-type-online'));
  await user.type(screen.getByTestId('event-location-input'), 'https://meet');
  expect(screen.getByText(/full address/)).toBeOnTheScreen();
  await act(() => store.set(eventTimeAtom, time));
  expect(save()).toBeDisabled();
  await user.type(screen.getByTestId('event-location-input'), '.example/1');
  await act(() =>
    store.set(eventFormAtom, {
      ...store.get(eventFormAtom),
      thumbnail: { mediaUrl: 'file:///cropped', mimeType: 'image/png' },
    }),
  );

  sandbox.faults.order({ request: 'POST .*/events', status: 500 });
  await user.press(save());
  expect(await screen.findByText(/^The event could not be created/)).toBeOnTheScreen();
  expect(track).not.toHaveBeenCalled();
  await user.press(save());

  expect(await screen.findByText('Updated')).toBeOnTheScreen();
  const { eventLocation, ...created } = events().at(-1) ?? {};
  expect(eventLocation).toBeUndefined();
  expect(created).toMatchObject({
    ...time,
    eventLink: 'https://meet.example/1',
    eventImage: expect.stringContaining('/media/files'),
  });
  expect(track).toHaveBeenCalledTimes(1);
  expect(track).toHaveBeenCalledWith('agent_profile_page', {
    action: 'update_event_success',
    eventData: {
      eventData: expect.objectContaining({ action_type: 'add', event_name: 'Ask me anything' }),
    },
  });
  expect(store.get(eventFormAtom)).toEqual(defaultEvent);
});

test('an event whose picture is still on its way is not lost to the next one', async () => {
  const store = await open(<CreateEvent />);
  const hidden = { includeHiddenElements: true }; // beneath what says that it saves
  const create = async (name: string, form: object = {}) => {
    fireEvent.press(screen.getByTestId('event-format-seminar', hidden));
    const filled = { name, location: 'Level 5', time, ...form };
    await act(async () => store.set(eventFormAtom, { ...store.get(eventFormAtom), ...filled }));
    fireEvent.press(screen.getByTestId('save-button', hidden));
  };
  sandbox.faults.order({ request: 'POST .*/v0/original', hold: true });
  await create('First', { thumbnail: { mediaUrl: 'file:///a', mimeType: 'image/png' } });
  await sandbox.faults.whenHeld();

  await act(async () => navigation.dispatch(StackActions.replace('here')));
  await create('Second');
  sandbox.faults.release();

  await waitFor(() =>
    expect(
      events()
        .map(({ eventName }) => eventName)
        .slice(-2),
    ).toEqual(['First', 'Second']),
  );
});

test('an event is published as the form shows it', async () => {
  const store = await open(<CreateEvent />);
  const cover = { V550: 'https://media.example/cover.jpg' };
  await user.press(screen.getByTestId('event-format-seminar'));
  await user.type(screen.getByTestId('event-name-input'), 'First home');
  await user.type(screen.getByTestId('event-location-input'), 'Level 5');
  await act(() => {
    store.set(eventTimeAtom, time);
    store.set(eventListingAtom, { id: 5, media: { cover } }); // while it was an open house
  });
  expect(save()).toBeEnabled();

  await user.press(screen.getByTestId('event-type-online'));
  await user.press(screen.getByTestId('event-type-offline'));
  expect(save()).toBeDisabled();
  await user.type(screen.getByTestId('event-location-input'), 'Level 6');
  await user.press(save());

  expect(await screen.findByText('Updated')).toBeOnTheScreen();
  expect(events().at(-1)).toMatchObject({ eventLocation: 'Level 6', eventImage: cover.V550 });
  expect(events().at(-1)).not.toHaveProperty('listingId');
});

test.each([
  ['12:00', 1],
  ['23:40', 0],
])('at %s a time can still be chosen for today: %i', async (clock, sheets) => {
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.parse(`2031-03-05T${clock}:00+08:00`));
  await open(<CreateEvent />);
  fireEvent.press(screen.getByTestId('event-format-seminar'));

  fireEvent.press(within(screen.getByTestId('event-start-time')).getByPlaceholderText('Choose'));

  expect(screen.queryAllByText('Choose a time')).toHaveLength(sheets);
  now.mockRestore();
});

test('a picture is judged, and only a cropped one is taken', async () => {
  const store = await open(<CreateEvent />);
  await user.press(screen.getByTestId('event-format-open_house'));
  const photo = { uri: 'file:///a.jpg', width: 4, height: 3 };

  jest.mocked(photos.pick).mockResolvedValue([photo]);
  await user.press(screen.getByTestId('event-thumbnail'));
  expect(await screen.findByText(/10 MB/)).toBeOnTheScreen();

  jest.mocked(photos.pick).mockResolvedValue([{ ...photo, fileSize: 5 }]);
  await user.press(screen.getByTestId('event-thumbnail'));
  expect(await screen.findByText(/CROP_IMAGE/)).toBeOnTheScreen();
  expect(store.get(eventFormAtom).thumbnail).toBeUndefined();
  await act(async () =>
    store.get(cropCompleteCallbackAtom)?.({ uri: 'file:///cropped', width: 4, height: 3 }),
  );
  expect(store.get(eventFormAtom).thumbnail?.mediaUrl).toBe('file:///cropped');
  expect(screen.queryByText(/CROP_IMAGE/)).toBeNull();
});

test('an open house shows one of the listings', async () => {
  const store = await open(<SelectListing />);

  await user.press((await screen.findAllByTestId(/^listing-\d/))[0] ?? screen.root);

  expect(store.get(eventListingAtom)?.id).toEqual(expect.any(Number));
  expect(screen.getByText(/before/)).toBeOnTheScreen();
});

test('an event of a kind that nobody has heard of is another event', async () => {
  Object.assign(events()[0] ?? {}, { eventFormat: 'gala' });
  await open(<EventDetails />);
  expect(screen.getByText('Other event')).toBeOnTheScreen();
});

test('an event is deleted after a question, which stays when that fails', async () => {
  await open(<EventDetails />);
  await user.press(screen.getByTestId('event-card-9002'));
  expect(screen.getByText(/Sep 12, 2030, 7:00 PM - Sep 12/)).toBeOnTheScreen();
  await user.press(screen.getByTestId('delete-event'));
  const confirm = () => user.press(screen.getByTestId('confirmation-modal-confirm-button'));

  sandbox.faults.order({ request: 'DELETE .*/events', status: 500 });
  await confirm();
  expect(await screen.findByText('The event could not be deleted')).toBeOnTheScreen();
  expect(events()).toHaveLength(1);
  await confirm();

  expect(await screen.findByText('Updated')).toBeOnTheScreen();
  expect(events()).toHaveLength(0);
  expect(screen.getByText(/Invite clients/)).toBeOnTheScreen();
});
