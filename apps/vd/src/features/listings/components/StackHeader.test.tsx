import { render, screen, userEvent } from '@testing-library/react-native';
import { localeContext } from '@vd/base/locale/localeContext';
import { DefaultTheme } from '@vd/base/theme/DefaultTheme';
import { StackHeader } from './StackHeader';

const english = { locale: 'en', formatMessage: ({ id }: { id: string }) => id } as const;
const { rightButtonTitlte, rightButtonActiveTitle } = DefaultTheme.stackHeader;

test.each([
  [undefined, rightButtonTitlte],
  [() => false, rightButtonActiveTitle],
])('the action works whether it looks active or not (%p)', async (isRightButtonDisabled, look) => {
  const onRightButtonPress = jest.fn();
  render(
    <localeContext.Provider value={english}>
      <StackHeader
        id="bulk"
        title="3 selected"
        isRightButtonDisabled={isRightButtonDisabled}
        onRightButtonPress={onRightButtonPress}
      />
    </localeContext.Provider>,
  );
  expect(screen.getByText('common.ok')).toHaveStyle(look);

  await userEvent.press(screen.getByText('common.ok'));

  expect(onRightButtonPress).toHaveBeenCalledTimes(1);
});
