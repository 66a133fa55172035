import { files } from '@platform/files';
import { act, renderAsync, screen } from '@testing-library/react-native';
import { Image, Svg } from 'react-native-svg';
import { DrawingBoard, drawOver } from '.';

jest.mock('@platform/files', () => ({ files: { writeBase64: jest.fn(async () => '/a.png') } }));
jest.mock('@platform/image-editing', () => ({
  editImage: async (uri: string) => ({ uri: `${uri}.jpg` }),
}));

const frame = '<svg viewBox="0 0 8 8"><circle r="4"/></svg>';

beforeEach(async () => {
  jest.useFakeTimers();
  await renderAsync(<DrawingBoard />);
});
afterEach(() => jest.useRealTimers());

test('a picture is taken once its photo has been read, and leaves nothing behind', async () => {
  const take = jest.fn((finish: (png: string) => void) => finish('picture'));
  let drawn: Promise<string> | undefined;
  await act(async () => {
    drawn = drawOver('file:///photo.jpg', frame, 8);
  });
  screen.UNSAFE_getByType(Svg).instance.toDataURL = take;
  await act(async () => jest.advanceTimersByTime(1000));
  expect(take).not.toHaveBeenCalled();

  await act(async () => {
    screen.UNSAFE_getByType(Image).props.onLoad();
    jest.advanceTimersByTime(100);
  });

  expect(await drawn).toBe('/a.png.jpg');
  expect(jest.mocked(files.writeBase64).mock.calls[0]?.[1]).toBe('picture');
  expect(screen.toJSON()).toBeNull();
});

test('a photo that cannot be read ends the drawing', async () => {
  let failure: Promise<unknown> | undefined;
  await act(async () => {
    failure = drawOver('file:///none.jpg', frame, 8).catch((error) => error);
  });
  await act(async () => jest.advanceTimersByTime(10_000));

  expect(await failure).toEqual(new Error('The picture was not drawn.'));
  expect(screen.toJSON()).toBeNull();
});
