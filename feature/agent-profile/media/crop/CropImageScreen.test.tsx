import { launch } from '@feature/agent-profile/testing/sandbox';
import { showInProfile } from '@feature/agent-profile/testing/showInProfile';
import { editImage } from '@platform/image-editing';
import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { CropImageScreen } from './CropImageScreen';
import { cropCompleteCallbackAtom } from './cropCompleteCallbackAtom';

jest.mock('@platform/image-editing', () => ({
  imageSize: async () => ({ width: 400, height: 300 }),
  editImage: jest.fn(async () => ({ uri: 'file:///cut.jpg', width: 376, height: 266 })),
}));

test('whoever opened the screen gets every crop, also after the agent has come back', async () => {
  const { store } = launch();
  const take = jest.fn();
  store.set(cropCompleteCallbackAtom, take);
  await showInProfile(store, <CropImageScreen />, { imageUri: 'file:///photo.jpg' });
  expect(store.get(cropCompleteCallbackAtom)).toBeNull();
  const layout = { nativeEvent: { layout: { width: 400, height: 600 } } };
  fireEvent(screen.getByTestId('crop-room'), 'layout', layout);
  await screen.findByTestId('crop-area');

  for (const time of [1, 2]) {
    await userEvent.press(screen.getByText('Apply'));
    await waitFor(() => expect(take).toHaveBeenCalledTimes(time));
  }
  expect(editImage).toHaveBeenCalledTimes(2);
});
