import { links } from '@platform/links';
import { messaging } from '@platform/messaging';
import { act, render, renderHook } from '@testing-library/react-native';
import { DeepLinkHandler } from './DeepLinkHandler';
import { linkBeforeLogin } from './linkBeforeLogin';
import { useBootstrapDeepLinks } from './useBootstrapDeepLinks';

let isFocused = true;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ isFocused: () => mockFocus() }),
}));
const mockFocus = () => isFocused;

test('a screen that covers others closes before the target of a link opens', async () => {
  const steps: string[] = [];
  let arrive: (link: string) => void = () => {};
  jest.spyOn(links, 'subscribe').mockImplementation((listener) => {
    arrive = listener;
    return () => {};
  });
  const { result } = renderHook(useBootstrapDeepLinks);
  act(() => void result.current.LINKING_PROPS.subscribe((link) => steps.push(link)));
  render(<DeepLinkHandler onReceived={() => steps.push('close')} />);

  act(() => arrive('a'));
  isFocused = false;
  act(() => arrive('b'));

  expect(steps).toEqual(['close', 'a', 'b']);
  expect(result.current.deepLinkContextInitValue).toMatchObject({
    data: { url: 'b' },
    rvxLink: 'b',
    isReady: true,
    listener: expect.any(Function),
  });
});

test('the app starts when neither the notifications nor the phone answer', async () => {
  jest.spyOn(messaging, 'initialPush').mockRejectedValue(new Error());
  jest.spyOn(links, 'initial').mockRejectedValue(new Error());
  const { result } = renderHook(useBootstrapDeepLinks);

  expect(await act(() => result.current.LINKING_PROPS.getInitialURL())).toBeNull();
  expect(result.current.deepLinkContextInitValue).toMatchObject({ isReady: true, rvxLink: null });
});

test('the last link that came before the login opens after it, once', async () => {
  jest.spyOn(messaging, 'initialPush').mockResolvedValue(null);
  jest.spyOn(links, 'initial').mockResolvedValue('opening');
  jest.spyOn(links, 'subscribe').mockImplementation((listener) => {
    for (const link of ['a', 'b']) listener(link);
    return () => {};
  });
  linkBeforeLogin.follow();
  const { result } = renderHook(useBootstrapDeepLinks);
  const findLink = () => act(() => result.current.LINKING_PROPS.getInitialURL());

  expect([await findLink(), await findLink()]).toEqual(['b', 'opening']);
});
