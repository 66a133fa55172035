import { FieldName } from '@core/local-database';
import { useAtomValue } from 'jotai';
import { ListingEditPermissionsKey } from '../../../data/listings-wrapper/ListingEditPermissionsKey';
import * as details from '../../../draft/details';
import { uiOf } from '../../../draft/details/uiOf';
import { trueAtom } from '../../../kit/fields/Field';
import { fieldOf } from '../../../kit/fields/fieldOf';
import { PickerField } from '../../../kit/fields/PickerField';
import { StepperField } from '../../../kit/fields/StepperField';
import { YesNoField } from '../../../kit/fields/YesNoField';
import { Section } from '../Section';

const MaxTenantComponent = fieldOf(StepperField, {
  field: FieldName.UnitDetailsMaxTenants,
  permission: ListingEditPermissionsKey.MaximumTenants,
  title: 'max_tenants',
  testID: 'test-max-tenants',
  valueAtom: uiOf('maxTenant'),
  input: [details.setMaxTenantActionAtom, details.setMaxTenantResultAtom],
  checkAtom: details.validateMaxTenantResultAtom,
  min: 1,
  max: 9,
});

const TenantGenderComponent = fieldOf(PickerField, {
  field: FieldName.UnitDetailsTenantGender,
  permission: ListingEditPermissionsKey.AllowedTenantGender,
  title: 'tenant_gender',
  testID: 'test-tenant-gender',
  valueAtom: uiOf('tenantGenderCode'),
  input: [details.setTenantGenderActionAtom, details.setTenantGenderResultAtom],
  checkAtom: details.validateTenantGenderResultAtom,
  optionsAtom: details.tenantGenderAtom,
});

const OwnerStayComponent = fieldOf(YesNoField, {
  field: FieldName.UnitDetailsOwnerStays,
  permission: ListingEditPermissionsKey.OwnerStayUnit,
  title: 'owner_stays',
  isOptionalAtom: trueAtom,
  testID: 'test-owner-stays',
  valueAtom: uiOf('isOwnerStaying'),
  input: [details.setOwnerStayActionAtom, details.setOwnerStayResultAtom],
});

const CookingRuleComponent = fieldOf(PickerField, {
  field: FieldName.UnitDetailsCookingType,
  permission: ListingEditPermissionsKey.CookingRules,
  title: 'cooking_rule',
  isOptionalAtom: trueAtom,
  testID: 'test-cooking-rule',
  valueAtom: uiOf('cookingRuleCode'),
  input: [details.setCookingRuleActionAtom, details.setCookingRuleResultAtom],
  optionsAtom: details.cookingRuleAtom,
});

const PetAllowedComponent = fieldOf(YesNoField, {
  field: FieldName.UnitDetailsPetFriendly,
  permission: ListingEditPermissionsKey.PetsAllowed,
  title: 'pets_allowed',
  isOptionalAtom: trueAtom,
  testID: 'test-pets-allowed',
  valueAtom: uiOf('arePetsAllowed'),
  input: [details.setPetAllowedActionAtom, details.setPetAllowedResultAtom],
});

const WifiIncludedComponent = fieldOf(YesNoField, {
  field: FieldName.UnitDetailsWifiIncluded,
  permission: ListingEditPermissionsKey.WifiIncluded,
  title: 'wifi_included',
  isOptionalAtom: trueAtom,
  testID: 'test-wifi-included',
  valueAtom: uiOf('isWifiIncluded'),
  input: [details.setWifiIncludedActionAtom, details.setWifiIncludedResultAtom],
});

const UtilitiesIncludedComponent = fieldOf(YesNoField, {
  field: FieldName.UnitDetailsUtilitiesIncluded,
  permission: ListingEditPermissionsKey.UtilitiesIncluded,
  title: 'utilities_included',
  isOptionalAtom: trueAtom,
  testID: 'test-utilities-included',
  valueAtom: uiOf('areUtilitiesIncluded'),
  input: [details.setUtilitiesIncludedActionAtom, details.setUtilitiesIncludedResultAtom],
});

const VisitorsAllowedComponent = fieldOf(YesNoField, {
  field: FieldName.UnitDetailsVisitorsAllowed,
  permission: ListingEditPermissionsKey.VisitorsAllowed,
  title: 'visitors_allowed',
  isOptionalAtom: trueAtom,
  testID: 'test-visitors-allowed',
  valueAtom: uiOf('areVisitorsAllowed'),
  input: [details.setVisitorsAllowedActionAtom, details.setVisitorsAllowedResultAtom],
});

const isShownAtom = uiOf('isTenancyVisible');

export const TenancyRules = () => (
  <Section isShown={useAtomValue(isShownAtom)} title="tenancy_rules">
    <MaxTenantComponent />
    <TenantGenderComponent />
    <OwnerStayComponent />
    <CookingRuleComponent />
    <PetAllowedComponent />
    <WifiIncludedComponent />
    <UtilitiesIncludedComponent />
    <VisitorsAllowedComponent />
  </Section>
);

export const TenantEligibility = fieldOf(YesNoField, {
  field: FieldName.UnitDetailsTenantEligibility,
  permission: ListingEditPermissionsKey.TenantEligibility,
  title: 'tenant_eligibility',
  isOptionalAtom: trueAtom,
  testID: 'test-tenant-eligibility',
  valueAtom: uiOf('tenantEligibility'),
  input: [details.setTenantEligibilityActionAtom, details.setTenantEligibilityResultAtom],
});
