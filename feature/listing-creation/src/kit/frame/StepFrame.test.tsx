import { failure, type Result, success } from '@core/result';
import { isHeldUp } from '@platform/presses/testing/isHeldUp';
import { NavigationContainer, NavigationContext } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { atom } from 'jotai';
import type { ComponentProps } from 'react';
import { Text } from 'react-native';
import { map, type Observable, of, Subject } from 'rxjs';
import { Screen } from '../../base/Screen';
import { checkBy, nextOf } from '../../draft/state';
import { listingCreationAlertAtom } from './listingCreationAlertAtom';
import { StepFrame } from './StepFrame';
import { openWizard } from './testing/openWizard';
import { showInWizard } from './testing/showInWizard';

const track = jest.fn();
jest.mock('@core/analytics', () => ({ useScreenEventTracker: () => mockTrack }));
const mockTrack = (...event: unknown[]) => track(...event);

async function open(outcome: Result, checked: Observable<unknown> = of(undefined), agent = {}) {
  track.mockClear();
  const wizard = await openWizard({}, agent);
  const { store } = wizard;
  const navigation = { navigate: jest.fn(), isFocused: () => true, addListener: () => () => {} };
  const [check] = checkBy(() => checked.pipe(map(() => outcome)));
  const eventAtom = atom({
    event: 'listing_creation',
    label: 'select_price',
    payload: { price: 1 },
  });
  store.set(listingCreationAlertAtom, { isVisible: true, description: 'Choose a price' });
  await showInWizard(
    wizard,
    <NavigationContext
      value={navigation as unknown as ComponentProps<typeof NavigationContext>['value']}
    >
      <StepFrame
        screen={Screen.Price}
        views={['Sum', 'Fee']}
        renderViewItem={({ item }) => <Text>{item}</Text>}
        next={nextOf([check])}
        to={Screen.Description}
        eventAtom={eventAtom}
      />
    </NavigationContext>,
  );
  return { navigation, store };
}
const pressNext = () => userEvent.press(screen.getByTestId('test-footer-primary-button'));

test('a step shows its parts in order, and leads on once all is well', async () => {
  const { navigation, store } = await open(success());
  expect(screen.getAllByText(/^(Sum|Fee)$/).map(({ children }) => children[0])).toEqual([
    ...['Sum', 'Fee'],
  ]);

  await pressNext();

  expect(navigation.navigate.mock.calls).toEqual([[Screen.Description, {}]]);
  expect(track.mock.calls).toEqual([
    ['listing_creation', { price: 1, label: 'select_price_next' }],
  ]);
  expect(store.get(listingCreationAlertAtom).isVisible).toBe(false);
  expect(screen.queryByText(/may not create or change/)).toBeNull();
});

test('who may not change listings is told why all fields are disabled', async () => {
  await open(success(), undefined, { canEditListing: false });
  expect(await screen.findByText(/may not create or change/)).toBeOnTheScreen();
});

test('a check that takes long shows', async () => {
  const answer = new Subject<void>();
  const { navigation } = await open(success(), answer);
  await pressNext();
  const button = screen.getByTestId('test-footer-primary-button');
  await waitFor(() => expect(button).toBeBusy());
  await act(async () => {
    answer.next();
    answer.complete();
  });
  expect(button).not.toBeBusy();
  expect(navigation.navigate).toHaveBeenCalledTimes(1);
});

test('a step with something wrong stays', async () => {
  const { navigation } = await open(failure(new Error('no price')));
  await pressNext();
  expect([navigation.navigate.mock.calls, track.mock.calls]).toEqual([[], []]);
  expect(screen.getByText('Choose a price')).toBeOnTheScreen();
});

const Stack = createNativeStackNavigator();
const stepTo = (step: Partial<ComponentProps<typeof StepFrame>>) => () => (
  <StepFrame
    screen={Screen.Price}
    views={[]}
    renderViewItem={() => null}
    next={nextOf([checkBy(() => of(success()))[0]])}
    to={Screen.Description}
    {...step}
  />
);

test.each([
  ['Next', true],
  ['Back', false],
])('"%s" pressed twice is held up in the step that opens: %s', async (name, expected) => {
  await showInWizard(
    await openWizard(),
    <NavigationContainer>
      <Stack.Navigator initialRouteName={Screen.Price}>
        <Stack.Screen name={Screen.Price} component={stepTo({ back: Screen.Details })} />
        <Stack.Screen name={Screen.Description} component={stepTo({ title: 'Next' })} />
        <Stack.Screen name={Screen.Details} component={stepTo({ title: 'Back' })} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const later = performance.now() + 1000;
  jest.spyOn(performance, 'now').mockReturnValue(later);
  fireEvent.press(screen.getByRole('button', { name }));
  expect(await screen.findByRole('heading', { name })).toBeOnTheScreen();
  expect(isHeldUp()).toBe(expected);
});
