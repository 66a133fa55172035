import { links } from '@platform/links';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ForceUpdateProvider } from '@vd/app/overlays/ForceUpdateProvider';
import { localeContext } from '@vd/base/locale/localeContext';
import {
  useAlertDialog,
  useForceUpdateScreen,
  useFullScreenLoading,
  useGlobalAlertTessel,
  useGlobalSnackbar,
  useGlobalToast,
} from '@vd/base/overlays/overlays';
import type { ComponentType, PropsWithChildren } from 'react';
import { AccessibilityInfo, BackHandler, Text } from 'react-native';
import { AlertDialogProvider } from './alert-dialog/AlertDialogProvider';
import { FullScreenLoading } from './FullScreenLoading';
import { GlobalSnackbarProvider } from './GlobalSnackbarProvider';
import { GlobalAlertTesselProvider } from './global-alert/GlobalAlertTesselProvider';
import { GlobalToastProvider } from './global-toast/GlobalToastProvider';

const english = { locale: 'en', formatMessage: ({ id }: { id: string }) => id } as const;
const wait = (time: number) => act(async () => jest.advanceTimersByTime(time));
const press = (text: string) => fireEvent.press(screen.getByText(text));

beforeEach(() => {
  jest.useFakeTimers();
  jest.restoreAllMocks();
});

/** Opens a screen that uses an overlay. `drawn` counts how often the screen is drawn for it. */
function open<Overlay>(Provider: ComponentType<PropsWithChildren>, useOverlay: () => Overlay) {
  const drawn: Overlay[] = [];
  const Screen = () => {
    drawn.push(useOverlay());
    return <Text>The screen</Text>;
  };
  render(
    <localeContext.Provider value={english}>
      <Provider>
        <Screen />
      </Provider>
    </localeContext.Provider>,
  );
  return { overlay: drawn[0] as Overlay, drawn };
}

describe.each([
  {
    name: 'snackbar',
    usualTime: 2000,
    start() {
      const { overlay, drawn } = open(GlobalSnackbarProvider, useGlobalSnackbar);
      const show = (message: string, duration?: number) => overlay.show({ message, duration });
      return { show, drawn };
    },
  },
  {
    name: 'toast',
    usualTime: 5000,
    start() {
      const { overlay, drawn } = open(GlobalToastProvider, useGlobalToast);
      const show = (message: string, timeout?: number) => overlay.show({ message, timeout });
      return { show, drawn };
    },
  },
  {
    name: 'alert',
    usualTime: 4000,
    start() {
      const { overlay, drawn } = open(GlobalAlertTesselProvider, useGlobalAlertTessel);
      const show = (description: string, delay?: number) => overlay.show({ description, delay });
      return { show, drawn };
    },
  },
])('a $name', ({ start, usualTime }) => {
  test('gives way to the next, which has its own full time', async () => {
    const { show, drawn } = start();
    await act(async () => show('First', 8000));
    await wait(7000);
    expect(screen.getByText('First')).toBeVisible();

    await act(async () => show('Second', 0));
    expect(screen.queryByText('First')).toBeNull();
    await wait(usualTime - 1);
    expect(screen.getByText('Second')).toBeVisible();
    await wait(1);

    expect(screen.queryByText('Second')).toBeNull();
    expect(drawn).toHaveLength(1);
  });

  test('is said by the screen reader of an iPhone, which heeds no live region', async () => {
    const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibility');
    const { show } = start();
    await act(async () => show('Saved'));
    expect(say).toHaveBeenLastCalledWith('Saved');
  });
});

test('the action of a snackbar runs once the snackbar is gone, and may show the next', async () => {
  const { overlay } = open(GlobalSnackbarProvider, useGlobalSnackbar);
  const onActionPress = jest.fn(() => overlay.show({ message: 'Restored' }));
  act(() => overlay.show({ message: 'Deleted', actionText: 'Undo', onActionPress }));

  press('Undo');

  expect(onActionPress).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Restored')).toBeVisible();
});

test('an alert with a question stays until it is answered or closed', async () => {
  const { overlay } = open(GlobalAlertTesselProvider, useGlobalAlertTessel);
  const answers: string[] = [];
  const ask = async () => {
    const onClose = () => answers.push('closed');
    const ctas = [{ label: 'Yes', onClick: () => answers.push('yes') }];
    await act(async () => overlay.show({ heading: 'All good?', ctas, onClose, autoHide: false }));
    await wait(60_000);
  };

  await ask();
  press('Yes');
  await ask();
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));

  expect(answers).toEqual(['yes', 'closed']);
  expect(screen.queryByText('All good?')).toBeNull();
});

describe('a dialog', () => {
  const buttons = [{ text: 'Cancel' }, { text: 'Confirm' }];
  const labels = () => screen.getAllByRole('button').map((button) => button.props.testID);

  test('waits for a button, whose own action comes first', () => {
    const back = jest.spyOn(BackHandler, 'addEventListener');
    const { overlay, drawn } = open(AlertDialogProvider, useAlertDialog);
    const onPress = jest.fn(() => overlay.show({ title: 'Sure?' }));
    act(() => overlay.show({ title: 'Delete?', buttons: [{ text: 'Delete', onPress }] }));
    expect(back.mock.lastCall?.[1]({ type: 'hardwareBackPress', timeStamp: 0 })).toBe(true);
    expect(screen.getByText('Delete?')).toBeVisible();

    press('Delete');

    expect(onPress).toHaveBeenCalledTimes(1);
    expect(screen.queryByText('Sure?')).toBeNull();
    expect(drawn).toHaveLength(1);
  });

  test('lays its buttons out as asked', () => {
    const { overlay } = open(AlertDialogProvider, useAlertDialog);
    act(() => overlay.show({ buttons }));
    expect(labels()).toEqual([
      'test-alert-dialog-button-Cancel',
      'test-alert-dialog-button-Confirm',
    ]);

    act(() => overlay.show({ buttons, configs: { buttons: { isReverse: true } } }));
    expect(labels()).toEqual([
      'test-alert-dialog-button-Confirm',
      'test-alert-dialog-button-Cancel',
    ]);
    expect(buttons[0]).toEqual({ text: 'Cancel' });
  });

  test('that cannot be drawn leaves the screen as it was', () => {
    jest.spyOn(console, 'error').mockImplementation();
    const { overlay } = open(AlertDialogProvider, useAlertDialog);
    const description = () => {
      throw new Error('no text');
    };
    act(() => overlay.show({ description, buttons }));
    expect(screen.getByText('The screen')).toBeVisible();

    act(() => overlay.show({ description: 'Better', buttons }));
    expect(screen.getByText('Better')).toBeVisible();
  });
});

test('the full-screen loader ends with the first dismissal', () => {
  const { overlay } = open(FullScreenLoading, useFullScreenLoading);
  act(() => overlay.show({ loadingText: 'Uploading' }));
  act(() => overlay.show({ loadingText: 'Checking' }));
  expect(screen.getByText('Checking')).toBeVisible();

  act(() => overlay.dismiss());
  expect(screen.queryByText('Checking')).toBeNull();
});

test('an app that is too old leads to its store, and to nothing else', async () => {
  const openLink = jest.spyOn(links, 'open').mockResolvedValue(false);
  const { overlay } = open(ForceUpdateProvider, useForceUpdateScreen);
  act(() => overlay.show());

  await act(async () => press('login.update_app'));

  expect(openLink).toHaveBeenCalledWith(expect.stringMatching(/^itms-apps:.*mt=8$/));
  expect(screen.getByText('login.time_to_update')).toBeVisible();
});
