import { fireEvent, render, screen } from '@testing-library/react-native';
import { englishForSingapore } from '@vd/app/texts/loaders';
import { LocaleProvider } from '@vd/base/locale/LocaleProvider';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import { AppStore } from '@vd/domain/AppStore';
import { StoreProvider } from '@vd/domain/StoreProvider';
import { Dimensions, StyleSheet, View } from 'react-native';
import { KelpioOnboardingTooltip } from './KelpioTip';

const open = (center: number) => {
  const store = new AppStore();
  render(
    <StoreProvider value={store}>
      <LocaleProvider>
        <KelpioOnboardingTooltip layout={{ startX: center - 36, endX: center + 36 }} />
      </LocaleProvider>
    </StoreProvider>,
  );
  return store;
};

beforeEach(async () => {
  await englishForSingapore();
  Dimensions.set({ window: { ...Dimensions.get('window'), width: 360 } });
});

test.each([
  [340, 72, 268],
  [100, 0, 100],
])('the tip for a tab at %i begins at %i, its pointer at %i', (center, left, pointerLeft) => {
  open(center);

  const lefts = screen
    .UNSAFE_getAllByType(View)
    .map(({ props }) => StyleSheet.flatten(props.style)?.left);
  expect(lefts.filter((value) => value !== undefined)).toEqual([left, pointerLeft]);
});

test('a tip that leads to its tool does not come back', () => {
  const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation();
  const store = open(340);

  fireEvent.press(screen.getByText('Try it now'));

  expect(navigate).toHaveBeenCalledWith('KelpioScreen', {});
  expect(store.appState.hasKelpioOnboardingTooltipShown).toBe(true);
});
