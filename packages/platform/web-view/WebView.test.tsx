import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppState, type AppStateStatus, Linking } from 'react-native';
import phoneCookies from '../__mocks__/@preeternal/react-native-cookie-manager';
import { WebView } from '.';

test('links of a page that other apps serve are handed to them', () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const mayLoad = jest.fn(() => true);
  render(<WebView testID="page" source={{ html: '' }} onShouldStartLoadWithRequest={mayLoad} />);
  const follow = (url: string) =>
    screen.getByTestId('page').props.onShouldStartLoadWithRequest({ url });

  expect(['https://a.example', 'tel:+6561234567', 'intent://x#Intent;end'].map(follow)).toEqual([
    true,
    false,
    false,
  ]);
  expect(mayLoad.mock.calls).toEqual([[{ url: 'https://a.example', isAskedByOthers: false }]]);
  expect(open.mock.calls).toEqual([['tel:+6561234567']]);
});

test('a page of somebody else, reached by a link, drives neither the app nor others', () => {
  const open = jest.spyOn(Linking, 'openURL').mockReset().mockResolvedValue(true);
  const onMessage = jest.fn();
  const mayLoad = jest.fn(() => true);
  const [ours, theirs] = ['http://localhost:4400/agent-web', 'https://evil.example/'];
  render(
    <WebView
      testID="page"
      source={{ uri: ours }}
      onMessage={onMessage}
      onShouldStartLoadWithRequest={mayLoad}
    />,
  );
  const page = screen.getByTestId('page');
  const act = (url: string) => {
    fireEvent(page, 'loadStart', { nativeEvent: { url } });
    fireEvent(page, 'message', { nativeEvent: { url, data: 'navigateBack' } });
    page.props.onShouldStartLoadWithRequest({ url: 'sms:+6561234567' });
    page.props.onShouldStartLoadWithRequest({ url: ours });
  };

  act(ours);
  act(theirs);

  expect(onMessage).toHaveBeenCalledTimes(1);
  expect(open).toHaveBeenCalledTimes(1);
  expect(mayLoad.mock.calls).toMatchObject([
    [{ isAskedByOthers: false }],
    [{ isAskedByOthers: true }],
  ]);

  // Theirs still stands there while it loads one of ours, and when it has broken that off.
  fireEvent(page, 'load', { nativeEvent: { url: ours } });
  page.props.onShouldStartLoadWithRequest({ url: 'sms:+6561234567' });
  fireEvent(page, 'loadStart', { nativeEvent: { url: ours } });
  page.props.onShouldStartLoadWithRequest({ url: 'sms:+6561234567' });
  expect(open).toHaveBeenCalledTimes(1);
  fireEvent(page, 'load', { nativeEvent: { url: ours } });
  page.props.onShouldStartLoadWithRequest({ url: 'sms:+6561234567' });
  expect(open).toHaveBeenCalledTimes(2);
});

test.each(['contentProcessDidTerminate', 'renderProcessGone'])(
  'after %s a page begins anew when the agent is back',
  (event) => {
    let change = (_: AppStateStatus) => {};
    jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
      change = listener;
      return { remove() {} };
    });
    render(<WebView testID="page" source={{ uri: 'https://a.example' }} />);

    const first = screen.getByTestId('page');

    fireEvent(first, event);
    expect(screen.getByTestId('page') === first).toBe(true);

    act(() => change('active'));
    const second = screen.getByTestId('page');
    expect(second === first).toBe(false);

    const onLost = jest.fn();
    screen.rerender(
      <WebView testID="page" source={{ uri: 'https://a.example' }} onLost={onLost} />,
    );
    fireEvent(second, event);
    expect(onLost).not.toHaveBeenCalled();
    act(() => change('active'));
    expect(onLost).toHaveBeenCalledTimes(1);
    expect(screen.getByTestId('page') === second).toBe(true);
  },
);

test('a page begins once the view is there and the phone holds its cookies', async () => {
  let hold = () => {};
  const set = jest.spyOn(phoneCookies, 'set').mockReturnValue(
    new Promise((resolve) => {
      hold = () => resolve(true);
    }),
  );
  const uri = 'https://a.example/x';
  // Those of pages that are open already, which Android has just taken away as well.
  const cookieSites = ['https://a.example', 'http://b.example'];
  const source = { uri, cookies: ['auth=a=b'], cookieSites };
  render(<WebView incognito testID="page" source={source} />);
  const shown = () => screen.getByTestId('page').props.source.uri;
  const end = () => fireEvent(screen.getByTestId('page'), 'loadEnd');

  expect([shown(), set.mock.calls]).toEqual([undefined, []]);
  end();
  const cookie = { name: 'auth', value: 'a=b', path: '/' };
  expect(set.mock.calls).toEqual([
    ['https://a.example', { ...cookie, secure: true }],
    ['http://b.example', { ...cookie, secure: false }],
  ]);
  expect(shown()).toBeUndefined();
  await act(async () => hold());
  expect(shown()).toBe(uri);
});
