import { render, screen, userEvent } from '@testing-library/react-native';
import type { BottomShelfProps } from '@vd/kit/BottomShelf';
import { BottomShelf } from '@vd/kit/BottomShelf';

test.each<[Partial<BottomShelfProps>, shown: string[], answers: string[]]>([
  [{}, ['Apply'], ['Apply']],
  [{ secondaryLabel: 'Clear' }, ['Clear', 'Apply'], ['Clear', 'Apply']],
  [{ secondaryLabel: 'Clear', isSecondaryloading: true }, ['Apply'], ['Apply']],
  [{ isPrimaryLoading: true, isPrimaryDisabled: true }, ['Apply'], []],
])('a shelf with %j shows %j, of which %j answer', async (props, shown, answers) => {
  const pressed: string[] = [];
  render(
    <BottomShelf
      primaryLabel="Apply"
      onPressPrimary={() => pressed.push('Apply')}
      onPressSecondary={() => pressed.push('Clear')}
      {...props}
    />,
  );

  const labels = screen.queryAllByText(/./);
  expect(labels.map(({ children }) => children.join(''))).toEqual(shown);
  for (const button of screen.getAllByRole('button')) await userEvent.press(button);

  expect(pressed).toEqual(answers);
});
