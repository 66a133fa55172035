import { useLabels } from '@tessel/labels';
import { render, renderAsync, screen } from '@testing-library/react-native';
import { thai } from '@vd/app/texts/loaders';
import { ThemeType } from '@vd/base/constants/defaults';
import { provideHost } from '@vd/base/host';
import { LOCALIZATION_CONFIG } from '@vd/base/locale/LOCALIZATION_CONFIG';
import dayjs from 'dayjs';
import weekOfYear from 'dayjs/plugin/weekOfYear';
import { clearTimers } from 'mobx-react-lite';
import { Suspense } from 'react';
import { Text } from 'react-native';
import { createFormatMessage } from './createFormatMessage';
import { LocaleProvider } from './LocaleProvider';
import { useLocalize } from './useLocalize';
import { writeDatesIn } from './writeDatesIn';

jest.unmock('./createFormatMessage'); // which fails in tests when a place stays empty
dayjs.extend(weekOfYear);

// An observer that waited for its texts leaves a timer behind.
afterAll(clearTimers);

test.each([
  ['its text', { id: 'greeting' }, undefined, 'Hello {name}, {name}!'],
  ['the fallback of a missing text', { id: 'none', defaultMessage: '' }, undefined, ''],
  ['the key without either', { id: 'empty' }, undefined, 'empty'],
  [
    'values as they are, in the first place',
    { id: 'greeting' },
    { name: "$&'" },
    "Hello $&', {name}!",
  ],
  ['no place for an unknown value', { id: 'greeting' }, { age: 7 }, 'Hello {name}, {name}!'],
])('a message is %s', (_, message, values, text) => {
  const formatMessage = createFormatMessage({ greeting: 'Hello {name}, {name}!', empty: '' });

  expect(formatMessage(message, values)).toBe(text);
});

const Button = () => {
  const { locale, formatMessage } = useLocalize();
  return (
    <Text aria-label={useLabels().close}>
      {`${locale}: ${formatMessage({ id: 'common.cancel' })}`}
    </Text>
  );
};

test.each([
  ['en', 'Cancel', 'Close'],
  ['th', 'ยกเลิก', 'ปิด'],
] as const)(
  'in "%s" a text reads "%s", and a cross is called "%s"',
  async (locale, text, label) => {
    LOCALIZATION_CONFIG.th = thai; // as in Thailand
    provideHost({ preferences: { locale, theme: ThemeType.Default } });
    await renderAsync(
      <Suspense>
        <LocaleProvider>
          <Button />
        </LocaleProvider>
      </Suspense>,
    );

    expect(await screen.findByLabelText(label)).toHaveTextContent(`${locale}: ${text}`);
  },
);

test('without a provider there are no texts, and nothing breaks', () => {
  render(<Button />);

  expect(screen.getByText('en: ')).toBeVisible();
});

test.each(['en', 'th'] as const)('weeks start on Sunday in "%s"', (locale) => {
  writeDatesIn(locale);
  const newYear = dayjs('2026-01-01'); // a Thursday

  expect(newYear.startOf('week').format('YYYY-MM-DD')).toBe('2025-12-28');
  expect([dayjs('2026-01-04').week(), dayjs('2026-01-10').week()]).toEqual([1, 1]);
  expect(newYear.format('MMMM')).toBe({ en: 'January', th: 'มกราคม' }[locale]);
});
