import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions, View } from 'react-native';
import { FloatingAlert } from './FloatingAlert';
import { NoticeHost } from './NoticeHost';
import { tell } from './tell';
import { getNoticeFloor, useNoticesAbove } from './useNoticesAbove';

const Buttons = () => <View testID="buttons" {...useNoticesAbove()} />;

test('messages stay above the buttons of the open screen alone', () => {
  const top = Dimensions.get('window').height - 100;
  jest.spyOn(View.prototype, 'measureInWindow').mockImplementation((tell) => tell(0, top, 0, 0));
  const followers = new Set<() => void>();
  let isFocused = true;
  const navigation = {
    isFocused: () => isFocused,
    addListener(_: string, follower: () => void) {
      followers.add(follower);
      return () => followers.delete(follower);
    },
  };
  render(
    <NavigationContext value={navigation as never}>
      <Buttons />
    </NavigationContext>,
  );
  expect(getNoticeFloor()).toBeGreaterThan(100);

  isFocused = false;
  act(() => {
    for (const tell of followers) tell();
  });
  act(() => screen.getByTestId('buttons').props.onLayout()); // behind the next screen
  expect(getNoticeFloor()).toBe(0);
});

test('others stand on top of a message, also where its page ends above the foot of the screen', () => {
  const top = Dimensions.get('window').height - 300;
  jest.spyOn(View.prototype, 'measureInWindow').mockImplementation((tell) => tell(0, top, 0, 0));
  render(<FloatingAlert heading="Nothing was sent" hide={() => {}} />);
  fireEvent(screen.getByText('Nothing was sent'), 'layout', {
    nativeEvent: { layout: { height: 80 } },
  });
  expect(getNoticeFloor()).toBeGreaterThan(300);
});

test('a message takes the place of the earlier one about the same thing alone', () => {
  render(<NoticeHost />);
  act(() => {
    tell({ key: 'listing 1', text: 'Not saved', isFailure: true });
    tell({ key: 'listing 2', text: 'Not saved', isFailure: true });
  });
  expect(screen.getAllByText('Not saved')).toHaveLength(2);

  act(() => void tell({ key: 'listing 1', text: 'Saved' }));
  expect(screen.getAllByText('Not saved')).toHaveLength(1);
  expect(screen.getByText('Saved')).toBeOnTheScreen();
});
