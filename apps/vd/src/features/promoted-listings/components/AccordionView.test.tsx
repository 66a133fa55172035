import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { AccordionViewProps } from './AccordionView';
import { AccordionView } from './AccordionView';

const Question = (props: AccordionViewProps) => (
  <AccordionView title="What does it cost?" {...props}>
    <Text>Five credits</Text>
  </AccordionView>
);
const header = () => screen.getByRole('button', { name: 'What does it cost?' });

test('opens and closes as it is pressed, and tells of it afterwards', () => {
  const onPress = jest.fn();
  render(<Question onPress={onPress} />);
  expect(screen.queryByText('Five credits')).toBeNull();

  fireEvent.press(header());
  expect(header()).toBeExpanded();
  expect(screen.getByText('Five credits')).toBeVisible();
  expect(onPress).toHaveBeenCalledTimes(1);

  fireEvent.press(header());
  expect(header()).toBeCollapsed();
});

test('follows its parent whenever that changes its mind', () => {
  render(<Question isExpanded />);
  expect(header()).toBeExpanded();

  screen.rerender(<Question isExpanded={false} />);
  expect(header()).toBeCollapsed();
  fireEvent.press(header());
  screen.rerender(<Question isExpanded={false} title="What does it cost?" />);
  expect(header()).toBeExpanded();
});
