import { links } from '@platform/links';
import { defaultStore } from '@platform/storage';
import { NavigationContext } from '@react-navigation/native';
import { screen, userEvent } from '@testing-library/react-native';
import { ListingsApi } from '../../data/listings-wrapper/ListingsApi';
import { currentScreenAtom } from '../../draft/flowAtoms';
import { selectedCreditTypeAtom } from '../../draft/selectedCreditTypeAtom';
import { listingCreationAlertAtom } from '../../kit/frame/listingCreationAlertAtom';
import { openWizard } from '../../kit/frame/testing/openWizard';
import { showInWizard } from '../../kit/frame/testing/showInWizard';
import { openPosting } from '../../steps/publishing/testing/openPosting';
import { CreditTypeInfoButton } from './CreditTypeInfoButton';
import { CreditTypeSelectorModal } from './CreditTypeSelectorModal';
import { CreditNavigationPage, navigateToCreditPage } from './navigateToCreditPage';

const { TopUpTotavoCredit, CreditConversion } = CreditNavigationPage;
const url = 'https://agents.example/convert';

test.each([
  [TopUpTotavoCredit, false, url, ['outside', expect.stringMatching(/\/contact-us$/)]],
  [TopUpTotavoCredit, true, undefined, ['outside', expect.stringMatching(/\/contact-us$/)]],
  [CreditConversion, true, url, ['VDEmbeddedWebView', { uri: url }]],
  [
    CreditConversion,
    false,
    undefined,
    [
      'Web',
      expect.objectContaining({
        ...{ uri: expect.stringMatching(/\/convert-ad-credits$/), isRemoveHeader: true },
      }),
    ],
  ],
])(
  'the page %s, on the second brand %s, with the address %s',
  (page, isSecond, address, wanted) => {
    const opened: unknown[] = [];
    jest.spyOn(links, 'open').mockImplementation(async (to) => {
      opened.push('outside', to);
      return true;
    });
    navigateToCreditPage({ navigate: (...to) => opened.push(...to) }, page, isSecond, address);
    expect(opened).toEqual(wanted);
  },
);

async function open(timesTold: number) {
  defaultStore().set('TOTAVO_CREDIT_HEADS_UPS', timesTold);
  const wizard = await openWizard({}, {}, 'my');
  const toggle = jest.fn();
  await showInWizard(
    wizard,
    <NavigationContext value={{} as never}>
      <CreditTypeSelectorModal isVisible toggle={toggle} />
    </NavigationContext>,
  );
  const user = userEvent.setup();
  return {
    toggle,
    store: wizard.store,
    choose: (type: string) => user.press(screen.getByTestId(`test-credit-type-${type}`)),
    confirm: () => user.press(screen.getByTestId('test-credit-heads-up-confirm')),
    selected: () => wizard.store.get(selectedCreditTypeAtom),
  };
}

test('an agent is told once what Totavo credits are, before they are taken', async () => {
  const { choose, confirm, selected, toggle } = await open(4);
  await choose('ad');
  await choose('universal');
  expect([selected(), toggle.mock.calls]).toEqual(['ad_credit', []]);

  await confirm();
  expect([selected(), toggle.mock.calls]).toEqual(['totavo_credit', [[false]]]);
  await choose('ad');
  expect(selected()).toBe('ad_credit');
  await choose('universal');
  expect(selected()).toBe('totavo_credit');
});

test('five times are enough', async () => {
  const { choose, selected } = await open(5);
  await choose('universal');
  expect(selected()).toBe('totavo_credit');
});

test.each([
  ['ListingType', undefined],
  ['Preview', 'Gallery'],
])('back to ad credits at %s, the step to complete is %s', async (here, step) => {
  const { choose, store } = await open(5);
  store.set(currentScreenAtom, here);
  await choose('universal');
  await choose('ad');
  expect(store.get(listingCreationAlertAtom).step).toBe(step);
});

test('an agent who got more credits meanwhile reads the new balance', async () => {
  const posting = await openPosting({ products: [{ brand: 'vd' }], balance: 4 });
  await showInWizard(
    posting,
    <NavigationContext value={{} as never}>
      <CreditTypeInfoButton />
    </NavigationContext>,
  );
  const balance = { currencyTypeCode: 'totavo_credit', brand: 'vd', remaining: 70 } as const;
  posting.container.get(ListingsApi).getCreditSummary = async () => ({ data: [balance] });

  await userEvent.setup().press(screen.getByTestId('test-credit-type-button'));

  expect(await screen.findByText('70')).toBeVisible();
});
