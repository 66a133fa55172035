import { deviceStorage } from '@platform/storage';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { localeContext } from '@vd/base/locale/localeContext';
import { Platform } from '@vd/base/theme/Platform';
import { AppStore } from '@vd/domain/AppStore';
import { StoreProvider } from '@vd/domain/StoreProvider';
import { DeviceEventEmitter, Text, View } from 'react-native';
import type { TooltipProps } from './Tooltip';
import { Tooltip } from './Tooltip';

jest.useFakeTimers();

let store: AppStore;
let place: [x: number, y: number, width: number, height: number];

beforeEach(async () => {
  await deviceStorage.clear(); // how far an earlier tour has come
  store = new AppStore();
  await store.ready;
  place = [100, 200, 40, 40];
  jest.spyOn(View.prototype, 'measureInWindow').mockImplementation((report) => report(...place));
});

const rest = () => act(() => jest.advanceTimersByTime(100));
const shown = () => screen.queryAllByText(/^hint/).map(({ props }) => props.children);
const layOut = () => {
  for (const target of screen.getAllByText('target')) fireEvent(target, 'layout', {});
};
const scrollTo = (y: number) => {
  act(() => {
    DeviceEventEmitter.emit('globalScroll', { x: 0, y });
  });
  rest();
};

function open(...hints: TooltipProps[]) {
  const view = (
    <StoreProvider value={store}>
      <localeContext.Provider value={{ locale: 'en', formatMessage: ({ id }) => id }}>
        {hints.map((hint) => (
          <Tooltip key={hint.text} {...hint}>
            <Text>target</Text>
          </Tooltip>
        ))}
      </localeContext.Provider>
    </StoreProvider>
  );
  render(view);
  layOut();
  rest();
}

test.each([
  [false, ['hint 0', 'hint 1', 'hint 3']],
  [true, ['hint 0', 'hint 1', 'hint 2', 'hint 3']],
])('a tour leads from hint to hint; with notification settings %s it is %j', (isOn, tour) => {
  store.features.data = { 'rvx-notification-settings': isOn };
  open(...[0, 1, 2, 3].map((order) => ({ order, text: `hint ${order}` })));

  for (const hint of tour) {
    expect(shown()).toEqual([hint]);
    fireEvent.press(screen.getByText('common.next'));
    rest();
  }
  expect(shown()).toEqual([]);
  expect(store.tooltipStore.completedOnce).toBe(false);
});

test('a host leads through its own steps on one element', () => {
  const onPressAction = jest.fn();
  open({ text: 'hint', actionText: 'Go on', onPressAction });

  fireEvent.press(screen.getByText('Go on'));
  expect(shown()).toEqual([]);
  rest();
  expect(shown()).toEqual(['hint']);
  expect(onPressAction).toHaveBeenCalledTimes(1);
});

test('a hint waits for its element to come into view, and follows it', () => {
  const bottom = Platform.deviceHeight - 100;
  place = [100, bottom, 40, 40];
  open({ text: 'hint' });
  expect(shown()).toEqual([]);

  const top = () => screen.getByTestId('coach-mark');
  scrollTo(300);
  expect(top()).toHaveStyle({ top: bottom - 300 + 40 - 4 });
  scrollTo(400);
  expect(top()).toHaveStyle({ top: bottom - 400 + 40 - 4 });

  // Laid out again, the element is measured where the scroll has brought it.
  place = [100, 150, 40, 40];
  layOut();
  rest();
  scrollTo(450);
  expect(top()).toHaveStyle({ top: 100 + 40 - 4 });
});

test.each<[string, TooltipProps, () => void]>([
  ['that is completed', { completed: true }, () => {}],
  [
    'while a test drives the app',
    {},
    () => Object.assign(store.appState, { isAutomationMode: true }),
  ],
  [
    'while the leads cannot be loaded',
    {},
    () => Object.assign(store.leads.fetchInfo, { error: 'x' }),
  ],
  ['whose element is collapsed', {}, () => place.splice(2, 1, 0)],
])('a hint %s stays away', (_, hint, prepare) => {
  prepare();
  open({ text: 'hint', ...hint });

  expect(screen.getByText('target')).toBeTruthy();
  expect(shown()).toEqual([]);
});

test('closing a hint ends it for now; a press beside it may count as closing', () => {
  const onDissmiss = jest.fn();
  open({ text: 'hint', closeOnClickOutside: false, onDissmiss });
  fireEvent.press(screen.getByTestId('popover-backdrop'));
  expect(shown()).toEqual(['hint']);

  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(shown()).toEqual([]);
  expect(onDissmiss).toHaveBeenCalledTimes(1);
  expect(store.tooltipStore).toMatchObject({ completedOnce: true, currentStep: 0 });
});

test.each([
  [{}, []],
  [{ withoutCloseButton: true, closeOnClickOutside: false }, ['hint']],
])("Android's way back closes a hint %j that can be closed", (hint, left) => {
  open({ text: 'hint', ...hint });
  fireEvent(screen.getByTestId('coach-mark'), 'requestClose');
  expect(shown()).toEqual(left);
});
