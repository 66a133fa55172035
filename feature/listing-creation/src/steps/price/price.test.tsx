import type { BuildProfileId } from '@core/env';
import { phone } from '@core/i18n/format';
import { ListingDao } from '@core/local-database';
import { Loading } from '@core/result';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { ListingRepository } from '../../data/listing/ListingRepository';
import { ListingPricingRepository } from '../../data/pricing/ListingPricingRepository';
import { priceInsightQuestion } from '../../data/pricing/priceInsightQuestion';
import { nextActionAtom, nextActionResultAtom } from '../../draft/checks/priceChecks';
import { openWizard } from '../../kit/frame/testing/openWizard';
import { showInWizard } from '../../kit/frame/testing/showInWizard';
import { PriceInsights } from './insights/PriceInsights';
import { loadPriceInsightActionAtom, priceInsightResultAtom } from './insights/priceInsightAtoms';
import { PricePerArea, SaleRentPrice } from './priceFields';
import { setPriceActionAtom, setPriceResultAtom } from './state/priceInputs';
import { priceUIAtom } from './state/priceUIAtom';

const flat = { listingTypeCode: 'SALE', propertySubType: 'CONDO', unitDetailsFloorSizeValue: 1000 };

test.each<[BuildProfileId, object, object]>([
  ['sg', { priceValue: 1_000_000 }, { pricePerArea: '1,000', priceInputLength: 12 }],
  ['sg', { priceValue: 1000, unitDetailsFloorSizeValue: 3 }, { pricePerArea: '333.33' }],
  ['sg', { priceValue: 10, unitDetailsFloorSizeValue: 0 }, { pricePerArea: '0' }],
  [
    'sg',
    { priceValue: 1_000_000, propertyType: 'L', unitDetailsLandSizeValue: 2000 },
    { pricePerArea: '500' },
  ],
  ['my', { listingTypeCode: 'RENT' }, { priceInputLength: 11, maintenanceFeeInputLength: 7 }],
  ['th', {}, { priceInputLength: 18, statusCode: 'DRAFT' }],
  [
    'sg',
    { priceInsightListingPrice: 110, estimatedPrice: 100 },
    { percentageDifference: 10, isPriceInsightsBadgeVisible: true },
  ],
])('in the build %s the price of %j comes to %j', async (profile, answers, wanted) => {
  const { store, show } = await openWizard({ ...flat, ...answers }, {}, profile);
  show(priceUIAtom);
  await waitFor(() => expect(store.get(priceUIAtom)).toMatchObject(wanted));
});

test('a price is written with its commas, and once checked it is checked as it is typed', async () => {
  const wizard = await openWizard(flat);
  wizard.show(nextActionResultAtom);
  await showInWizard(
    wizard,
    <>
      <SaleRentPrice />
      <PricePerArea />
    </>,
  );
  const input = screen.getByTestId('test-price-input-input');
  const user = userEvent.setup();

  await user.paste(input, 'SGD 2,500,000');
  expect(input).toHaveProp('value', '2,500,000');
  await user.paste(input, '1234567890123');
  expect(input).toHaveProp('value', '2,500,000');
  await user.clear(input);
  await user.type(input, '1800.50');
  expect(input).toHaveProp('value', '1,800.');
  await user.paste(input, 'S$1,500.00');
  expect(input).toHaveProp('value', '1,500');
  expect(screen.queryByTestId('test-price-input-error-message')).toBeNull();

  await act(async () => wizard.store.set(nextActionAtom));
  expect(await screen.findByText('Enter at least S$ 200,000')).toBeOnTheScreen();
  expect(screen.getByTestId('test-price-per-unit-input-error-message')).toHaveTextContent(
    /selling price must come to at least S\$ 300/,
  );

  await user.type(input, '000');
  await waitFor(() => expect(screen.queryByTestId('test-price-input-error-message')).toBeNull());
  expect(await act(wizard.draft)).toMatchObject({ priceValue: 1_500_000 });
});

test('a phone that writes numbers with digits of its own keeps the price that is typed', async () => {
  jest.replaceProperty(phone, 'locale', 'my');
  await showInWizard(await openWizard(flat), <SaleRentPrice />);
  const input = screen.getByTestId('test-price-input-input');

  await userEvent.setup().type(input, '1500');

  expect(input).toHaveProp('value', '1,500');
  jest.restoreAllMocks();
});

test('nothing is asked about a price that cannot be published', async () => {
  const { store, show, container } = await openWizard({ ...flat, priceValue: 5 });
  const load = jest.spyOn(container.get(ListingPricingRepository), 'loadPriceInsight');
  show(priceInsightResultAtom);
  store.set(loadPriceInsightActionAtom);
  await waitFor(() => expect(store.get(priceInsightResultAtom)).toEqual(Loading));
  expect(load).not.toHaveBeenCalled();
});

test('the insights are those of the price that was typed last', async () => {
  const { store, show, container } = await openWizard({ ...flat, priceValue: 5 });
  const load = jest.spyOn(container.get(ListingPricingRepository), 'loadPriceInsight');
  load.mockResolvedValue(undefined);
  show(setPriceResultAtom);
  show(priceInsightResultAtom);
  store.set(setPriceActionAtom, { price: '500000' });
  store.set(loadPriceInsightActionAtom);
  await waitFor(() => expect(load).toHaveBeenCalled());
});

test('after a price that was too low, the corrected one can be compared', async () => {
  const wizard = await openWizard({ ...flat, projectCategoryTypeCode: 'R', priceValue: 5 });
  const load = jest.spyOn(wizard.container.get(ListingPricingRepository), 'loadPriceInsight');
  load.mockResolvedValue(undefined);
  await showInWizard(
    wizard,
    <>
      <SaleRentPrice />
      <PriceInsights />
    </>,
  );
  const user = userEvent.setup();
  await user.press(screen.getByTestId('test-price-insights-button'));
  expect(await screen.findByTestId('test-price-input-error-message')).toBeOnTheScreen();
  await user.type(screen.getByTestId('test-price-input-input'), '00000');
  await waitFor(() => expect(screen.queryByTestId('test-price-input-error-message')).toBeNull());
  await user.press(screen.getByTestId('test-price-insights-button'));
  await waitFor(() => expect(load).toHaveBeenCalled());
});

test('the estimate can be taken over, and goes with the unit that it is about', async () => {
  const estimated = { priceInsightListingPrice: 500_000, estimatedPrice: 600_000 };
  const wizard = await openWizard({ ...flat, projectCategoryTypeCode: 'R', priceValue: 500_000 });
  const { container, id } = wizard;
  await container.get(ListingDao).upsertListing(id, (draft) => {
    Object.assign(draft, estimated, {
      priceInsightQuestion: JSON.stringify(priceInsightQuestion(draft)),
    });
  });
  await showInWizard(
    wizard,
    <>
      <SaleRentPrice />
      <PriceInsights />
    </>,
  );
  expect(await screen.findByText('17% below similar units')).toBeOnTheScreen();
  await userEvent.setup().press(screen.getByText('Use S$ 600,000 as my price'));
  await waitFor(async () =>
    expect(await wizard.draft()).toMatchObject({
      priceValue: 600_000,
      updatedPriceWithInsights: true,
    }),
  );

  await act(() => container.get(ListingRepository).updateFloorSize(id, 2000, 'sqft'));
  await waitFor(() => expect(screen.queryByText('17% below similar units')).toBeNull());
});
