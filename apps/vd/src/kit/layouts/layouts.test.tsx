import { render, screen } from '@testing-library/react-native';
import { DefaultTheme } from '@vd/base/theme/DefaultTheme';
import { Text } from 'react-native';
import { ColumnsLayout } from './ColumnsLayout';
import type { FieldLayoutProps } from './FieldLayout';
import { FieldLayout } from './FieldLayout';
import { WarningReminderLayout } from './WarningReminderLayout';

const { errorText, infoRightSingle } = DefaultTheme.fieldLayout;

const texts = () => screen.queryAllByText(/./).map(({ children }) => children.join(''));

test.each<[FieldLayoutProps, shown: string[]]>([
  [{}, []],
  [
    { infoText: 'info', rightInfoText: '0/70', footerInfoText: 'footer' },
    ['info', '0/70', 'footer'],
  ],
  [{ error: 'error', infoText: 'info' }, ['error']],
  [{ error: 'error', shouldShowError: false }, []],
  [{ error: 'error', shouldShowError: false, infoText: 'info' }, ['error']],
  [{ requiredInfo: 'required' }, []],
  [{ requiredInfo: 'required', title: 'title' }, ['title', 'required']],
])('a field with %j says %j', (props, shown) => {
  render(<FieldLayout {...props} />);
  expect(texts()).toEqual(shown);
});

test('an error colours all that is said below a field', () => {
  render(<FieldLayout error="error" rightInfoText="0/70" />);
  expect(screen.getByText('error')).toHaveStyle(errorText);
  expect(screen.getByText('0/70')).toHaveStyle(errorText);

  screen.rerender(<FieldLayout error="error" shouldShowError={false} rightInfoText="0/70" />);
  expect(screen.getByText('0/70')).not.toHaveStyle(errorText);
  expect(screen.getByText('0/70')).toHaveStyle(infoRightSingle);
});

type Drawn = ReturnType<typeof screen.toJSON> | string;

/** The numbers in a view: those of each row in a list of its own. */
const read = (view: Drawn): unknown =>
  typeof view === 'string' || !view || Array.isArray(view)
    ? view
    : view.type === 'Text'
      ? view.children?.[0]
      : view.children?.map(read);

test('a grid fills its rows in order and leaves out what draws nothing', () => {
  render(
    <ColumnsLayout>
      {false}
      {[1, 2, 3, 4, 5].map((number) => (
        <Text key={number}>{number}</Text>
      ))}
      {null}
    </ColumnsLayout>,
  );
  expect(read(screen.toJSON())).toEqual([[['1'], ['2']], [['3'], ['4']], [['5']]]);
});

test('a warning is bold from the first mark of a line to its last', () => {
  render(<WarningReminderLayout title={'Use <b>3</b> or <b>5</b> now\n<B>today</B>'} />);
  expect(screen.getByText('3 or 5')).toHaveStyle(DefaultTheme.listHeaderAdCreditsInfo.boldText);
  expect(screen.getByText('Use 3 or 5 now\n<B>today</B>')).toBeVisible();
});
