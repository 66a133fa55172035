import { NavigationContainer, useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { DefaultTheme } from '@vd/base/theme/DefaultTheme';
import { Text } from 'react-native';
import { BackButton } from './BackButton';
import { HeaderRightButton } from './HeaderRightButton';
import { Toolbar } from './Toolbar';

const Stack = createNativeStackNavigator();
const handlePress = jest.fn();

function First() {
  const { navigate } = useNavigation<{ navigate(name: string): void }>();
  return <Text onPress={() => navigate('second')}>First</Text>;
}

const Second = () => (
  <>
    <BackButton id="back" />
    <BackButton testID="own" onPress={handlePress} />
  </>
);

test('a back button goes back, or does what it is told', () => {
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="first" component={First} />
        <Stack.Screen name="second" component={Second} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  fireEvent.press(screen.getByText('First'));

  fireEvent.press(screen.getByTestId('test-own'));
  expect(handlePress).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByTestId('test-back'));

  expect(screen.queryByTestId('test-back')).toBeNull();
});

test('a disabled text in a header looks so and takes no press', () => {
  const onPress = jest.fn();
  render(
    <HeaderRightButton title="Save" titleStyle={{ color: 'red' }} onPress={onPress} disabled />,
  );

  fireEvent.press(screen.getByText('Save'));

  expect(onPress).not.toHaveBeenCalled();
  expect(screen.getByText('Save')).toHaveStyle(DefaultTheme.mainHeader.disabledRightText);
});

test('a toolbar without a title is a back button alone', () => {
  const onPressLeft = jest.fn();
  render(<Toolbar id="web" headerTitle="" onPressLeft={onPressLeft} />);

  fireEvent.press(screen.getByTestId('test-web-back-button'));

  expect(onPressLeft).toHaveBeenCalledTimes(1);
  expect(screen.getByTestId('test-web').children).toHaveLength(1);
});
