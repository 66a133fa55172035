import { CloudflareFailure, ConnectionFailure } from '@core/http';
import { failure, Loading, type Result, success } from '@core/result';
import { copyText } from '@platform/clipboard';
import { crashReports } from '@platform/crash-reports';
import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { atom, getDefaultStore } from 'jotai';
import type { ComponentProps } from 'react';
import { Text } from 'react-native';
import { ResultLoader, ResultNavHeader, ScreenErrorBoundary } from '.';

jest.mock('@platform/clipboard', () => ({ copyText: jest.fn() }));

const show = (result: Result, props?: Partial<ComponentProps<typeof ResultLoader>>) =>
  render(
    <ResultLoader atom={atom(result)} HeaderComponent={<Text>Header</Text>} {...props}>
      <Text>Children</Text>
    </ResultLoader>,
  );

const block = new CloudflareFailure({
  status: 403,
  headers: new Headers({ 'cf-ray': '8f2b-SIN' }),
  text: '',
});

test.each([
  [
    'a lost connection',
    new ConnectionFailure(),
    () => 'own',
    /^There seems to be a problem with your connection\.$/,
  ],
  [
    'a block',
    block,
    () => 'own',
    /^Access to this app .* support team at support@deskora\.example$/,
  ],
  ['an error that the caller explains', new Error(), () => 'own', /^own$/],
  [
    'an error with an empty explanation',
    new Error(),
    () => '',
    /^Sorry, there seems to be an unexpected error\.$/,
  ],
  ['any other error', new Error(), undefined, /^Sorry, there seems to be an unexpected error\.$/],
])('%s has its reason', (_, exception, extraErrorReason, reason) => {
  show(failure(exception), { extraErrorReason });

  expect(screen.getByText(reason)).toBeTruthy();
  expect(screen.queryByText('Ray ID') !== null).toBe(exception === block);
  expect(screen.getByText('Header')).toBeTruthy();
  fireEvent.press(screen.getByText('Retry'));
});

test('the agent tries again, and copies what support asks for', () => {
  const onRetry = jest.fn();
  show(failure(block), { onRetry });

  fireEvent.press(screen.getByText('Retry'));
  fireEvent.press(screen.getByText('Ray ID'));

  expect(onRetry).toHaveBeenCalledWith();
  expect(copyText).toHaveBeenCalledWith('8f2b-SIN');
});

test('the children take the place of the loading view and its header', () => {
  const result = atom<Result>(Loading);
  show(Loading, { atom: result, LoadingComponent: <Text>Loading</Text> });

  expect(screen.getByText('Header')).toBeTruthy();
  expect(screen.getByText('Loading')).toBeTruthy();
  expect(screen.queryByText('Children')).toBeNull();

  act(() => getDefaultStore().set(result, success()));

  expect(screen.getByText('Children')).toBeTruthy();
  expect(screen.queryByText('Header')).toBeNull();
});

test.each([true, false])(
  'there is a way back when there is something to go back to: %s',
  (hasPast) => {
    const navigation = { canGoBack: () => hasPast, goBack: jest.fn() };
    render(
      <NavigationContext.Provider value={navigation as never}>
        <ResultNavHeader title="Listing" />
      </NavigationContext.Provider>,
    );

    expect(screen.queryByText('Listing') !== null).toBe(hasPast);
    if (hasPast) fireEvent.press(screen.getByLabelText('Back'));
    expect(navigation.goBack).toHaveBeenCalledTimes(hasPast ? 1 : 0);
  },
);

let isBroken = true;
const Screen = () => {
  if (isBroken) throw new Error('no data');
  return <Text>Screen</Text>;
};

test('a screen that cannot be drawn is reported, and can be tried again', () => {
  jest.spyOn(console, 'error').mockImplementation();
  const capture = jest.spyOn(crashReports, 'capture').mockImplementation();

  render(
    <ScreenErrorBoundary>
      <Screen />
    </ScreenErrorBoundary>,
  );
  expect(capture).toHaveBeenCalledWith(new Error('no data'));

  isBroken = false;
  fireEvent.press(screen.getByText('Retry'));
  expect(screen.getByText('Screen')).toBeTruthy();
});
