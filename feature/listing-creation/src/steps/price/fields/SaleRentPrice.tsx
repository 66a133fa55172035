import { t as translate } from '@core/i18n';
import { FieldName } from '@core/local-database';
import { atom, useAtomValue } from 'jotai';
import { ListingEditPermissionsKey } from '../../../data/listings-wrapper/ListingEditPermissionsKey';
import { validatePriceResultAtom } from '../../../draft/checks/priceChecks';
import { InvalidPrice } from '../../../draft/validation/priceValidators';
import { fieldOf } from '../../../kit/fields/fieldOf';
import { setPriceActionAtom, setPriceResultAtom } from '../state/priceInputs';
import { priceUIAtom } from '../state/priceUIAtom';
import { MoneyField, type MoneyFieldProps } from './MoneyField';

const price: Omit<MoneyFieldProps, 'title'> = {
  field: FieldName.PriceValue,
  permission: ListingEditPermissionsKey.SellingPrice,
  testID: 'test-price',
  valueAtom: atom((get) => get(priceUIAtom).priceValue),
  input: [
    atom(null, (_get, set, digits: string) => set(setPriceActionAtom, { price: digits })),
    setPriceResultAtom,
  ],
  checkAtom: validatePriceResultAtom,
  errorOf: (finding, t) =>
    finding instanceof InvalidPrice &&
    t('price_min_error', { price: `${translate('currency_sign')} ${finding.message}` }),
  maxLengthAtom: atom((get) => get(priceUIAtom).priceInputLength),
};

const SellingPrice = fieldOf(MoneyField, { ...price, title: 'selling_price' });
const RentalPrice = fieldOf(MoneyField, { ...price, title: 'rental_price' });

export const SaleRentPrice = () =>
  useAtomValue(priceUIAtom).isSale ? <SellingPrice /> : <RentalPrice />;
