import { NoticeHost } from '@core/notices';
import { files } from '@platform/files';
import { photoLibrary } from '@platform/photos';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { localeContext } from '@vd/base/locale/localeContext';
import { StoreProvider } from '@vd/domain/StoreProvider';
import { launchWithAgent, sandbox } from '@vd/domain/testing/sandbox';
import { GlobalAlertTesselProvider } from '@vd/kit/overlays/global-alert/GlobalAlertTesselProvider';
import { Text } from 'react-native';
import { english } from '../testing/english';
import { useAiVideo } from './useAiVideo';

const address = 'https://videos.example/7.mp4';

function Actions({ id }: { id: number }) {
  const { regenerateApiCall, downloadVideo } = useAiVideo({ id, aiVideoUrl: address }, () => {});
  return (
    <>
      <Text onPress={regenerateApiCall}>Again</Text>
      <Text onPress={downloadVideo}>Download</Text>
    </>
  );
}

async function open() {
  const store = await launchWithAgent();
  const [listing] = await new Promise<{ id: number }[]>((resolve) => {
    store.listings.fetchListing({}, () => resolve(store.listings.getDataSource(false, false)));
  });
  render(
    <StoreProvider value={store}>
      <localeContext.Provider value={english}>
        <GlobalAlertTesselProvider>
          <Actions id={listing?.id ?? 0} />
        </GlobalAlertTesselProvider>
        <NoticeHost />
      </localeContext.Provider>
    </StoreProvider>,
  );
}
const press = (text: string) => fireEvent.press(screen.getByText(text));

test('a video that cannot be made is tried three times more, from the message itself', async () => {
  await open();
  sandbox.faults.order({ request: 'requestRenderAsync', status: 500, times: 4 });
  const attempts = () => sandbox.requests.filter(({ line }) => line.includes('RenderAsync'));
  press('Again');
  for (const attempt of [1, 2, 3]) {
    await waitFor(() => expect(attempts()).toHaveLength(attempt));
    await waitFor(() => expect(screen.getByText('Retry')).toBeVisible());
    press('Retry');
  }
  await waitFor(() => expect(attempts()).toHaveLength(4));
  await waitFor(() => expect(screen.queryByText('Retry')).toBeNull());
  expect(screen.getByText('The video could not be made')).toBeVisible();

  press('Again');
  expect(await screen.findByText(/We are making your video again/)).toBeVisible();
});

test('a downloaded video lies in the collection of the phone, and nowhere else', async () => {
  await open();
  const file = 'file:///documents/video.mp4';
  const download = jest.spyOn(files, 'download').mockResolvedValue(file);
  const remove = jest.spyOn(files, 'delete').mockResolvedValue();
  const save = jest.spyOn(photoLibrary, 'save').mockResolvedValue();
  press('Download');

  await waitFor(() => expect(remove).toHaveBeenCalledWith(file));
  expect(download).toHaveBeenCalledWith(
    address,
    expect.stringMatching(/^\d+_listing_ai_video.mp4$/),
  );
  expect(save).toHaveBeenCalledWith(file);

  remove.mockClear();
  save.mockRejectedValue(new Error('closed'));
  press('Download');
  await waitFor(() => expect(remove).toHaveBeenCalledWith(file));
});
