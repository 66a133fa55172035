import { launchImageLibraryAsync } from 'expo-image-picker';
import { photos } from './photos';

jest.mock('expo-image-picker', () => ({
  ...jest.requireActual('expo-image-picker'),
  launchImageLibraryAsync: jest.fn(),
}));
jest.mock('@platform/image-editing', () => ({
  async editImage(uri: string) {
    if (uri.includes('broken')) throw new Error('no picture');
    return { uri: '/made.jpg' };
  },
}));
jest.mock('@platform/files', () => ({ files: { size: async () => 5 } }));
let mockRest = Promise.resolve();
jest.mock('@platform/modal', () => ({ windowsAtRest: () => mockRest }));

test('HEIC photos become what services take, and one that cannot be read stays as it is', async () => {
  const heic = { uri: '/1.jpeg', mimeType: 'image/heic', fileName: 'IMG_1.HEIC', fileSize: 9 };
  const jpeg = { uri: '/2.jpeg', mimeType: 'image/jpeg', fileName: 'IMG_2.jpg', fileSize: 9 };
  const assets = [heic, jpeg, { ...heic, uri: '/broken.jpeg' }];
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({
    canceled: false,
    assets: assets.map((asset) => ({ ...asset, width: 1, height: 1 })),
  });

  expect(await photos.pick({ limit: 3 })).toMatchObject([
    { uri: '/made.jpg', mimeType: 'image/jpeg', fileName: 'IMG_1.jpg', fileSize: 5 },
    jpeg,
    assets[2],
  ]);
});

// An iPhone closes the photos with the menu that led there, whose layer then stays over the app.
test('the photos open once no window is on its way out', async () => {
  const open = jest.mocked(launchImageLibraryAsync).mockReset();
  open.mockResolvedValue({ canceled: true, assets: null });
  let rest = () => {};
  mockRest = new Promise((resolve) => {
    rest = resolve;
  });
  const picking = photos.pick();
  await new Promise((resolve) => setTimeout(resolve));
  expect(open).not.toHaveBeenCalled();
  rest();
  expect(await picking).toEqual([]);
  expect(open).toHaveBeenCalledTimes(1);
});
