import { render, screen } from '@testing-library/react-native';
import { localeContext } from '@vd/base/locale/localeContext';
import { CreditWidget, formatCrestCredits } from './CreditWidget';

const formatMessage = ({ id }: { id: string }) => id.replace(/^.*\./, '');

const textsOf = (widget: React.ReactElement) => {
  render(
    <localeContext.Provider value={{ locale: 'en', formatMessage }}>
      {widget}
    </localeContext.Provider>,
  );
  return screen.queryAllByText(/./).map(({ props }) => props.children);
};

test.each([
  ['both', {}, ['2,500', 'expiring_tag', '1,234.50', 'low_tag']],
  [
    'ad credits where Crest credits are hidden',
    { crestCreditVisible: false },
    ['2,500', 'expiring_tag'],
  ],
  ['Crest credits without the others', { adCreditInfo: undefined }, ['1,234.50', 'low_tag']],
  ['nothing where both are hidden', { adCreditVisible: false, crestCreditVisible: false }, []],
])('shows %s', (_, props, texts) => {
  const ad = { amount: 2500, isExpiring: true, isLowCredits: true };
  const crest = { amount: 1234.5, isLowCredits: true };

  expect(textsOf(<CreditWidget adCreditInfo={ad} crestCreditInfo={crest} {...props} />)).toEqual(
    texts,
  );
});

test('a balance is heard as what it is', () => {
  textsOf(<CreditWidget adCreditInfo={{ amount: 2500 }} crestCreditInfo={{ amount: 1 }} />);
  expect(screen.getByLabelText('2,500 credits_plural')).toBeVisible();
  expect(screen.getByLabelText('crest_credits_singular')).toBeVisible();
});

test.each([
  [0, '0.00'],
  [1_000_000, '1,000,000.00'],
])('%i Crest credits read %s', (amount, text) => {
  expect(formatCrestCredits(amount)).toBe(text);
});
