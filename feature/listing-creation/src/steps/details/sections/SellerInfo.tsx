import { FieldName } from '@core/local-database';
import { useAtomValue } from 'jotai';
import { ListingEditPermissionsKey } from '../../../data/listings-wrapper/ListingEditPermissionsKey';
import * as details from '../../../draft/details';
import { uiOf } from '../../../draft/details/uiOf';
import { ChipsField } from '../../../kit/fields/ChipsField';
import { trueAtom } from '../../../kit/fields/Field';
import { fieldOf } from '../../../kit/fields/fieldOf';
import { PickerField } from '../../../kit/fields/PickerField';
import { YesNoField } from '../../../kit/fields/YesNoField';
import { Section } from '../Section';

const SellerResidencyComponent = fieldOf(ChipsField, {
  field: FieldName.UnitDetailsSellerResidency,
  permission: ListingEditPermissionsKey.SellerResidency,
  title: 'seller_residency',
  testID: 'test-seller-residency',
  valueAtom: uiOf('sellerResidency'),
  input: [details.setSellerResidencyActionAtom, details.setSellerResidencyResultAtom],
  checkAtom: details.validateSellerResidencyResultAtom,
  optionsAtom: details.sellerResidenciesAtom,
});

const QuotaSprComponent = fieldOf(YesNoField, {
  field: FieldName.UnitDetailsQuotaSpr,
  permission: ListingEditPermissionsKey.SellerSprQuota,
  title: 'quota_spr',
  testID: 'test-quota-spr',
  valueAtom: uiOf('sellerQuotaSpr'),
  input: [details.setQuotaSprActionAtom, details.setQuotaSprResultAtom],
  checkAtom: details.validateQuotaSprResultAtom,
});

const QuotaEthnicComponent = fieldOf(YesNoField, {
  field: FieldName.UnitDetailsQuotaEthnic,
  permission: ListingEditPermissionsKey.SellerEthnicQuota,
  title: 'quota_ethnic',
  testID: 'test-quota-ethnic',
  valueAtom: uiOf('sellerQuotaEthnic'),
  input: [details.setQuotaEthnicActionAtom, details.setQuotaEthnicResultAtom],
  checkAtom: details.validateQuotaEthnicResultAtom,
});

const SellerEthnicComponent = fieldOf(PickerField, {
  field: FieldName.UnitDetailsSellerEthnic,
  permission: ListingEditPermissionsKey.SellerEthnicity,
  title: 'seller_ethnicity',
  isOptionalAtom: trueAtom,
  testID: 'test-seller-ethnicity',
  valueAtom: uiOf('sellerEthnicCode'),
  input: [details.setSellerEthnicActionAtom, details.setSellerEthnicResultAtom],
  optionsAtom: details.sellerEthnicitiesAtom,
});

const isShownAtom = uiOf('isSellerInfoVisible');

export const SellerInfo = () => (
  <Section isShown={useAtomValue(isShownAtom)} title="seller_info">
    <SellerResidencyComponent />
    <QuotaSprComponent />
    <QuotaEthnicComponent />
    <SellerEthnicComponent />
  </Section>
);
