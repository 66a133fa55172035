import { FieldName } from '@core/local-database';
import { ListingEditPermissionsKey } from '../../../data/listings-wrapper/ListingEditPermissionsKey';
import * as details from '../../../draft/details';
import { uiOf } from '../../../draft/details/uiOf';
import { trueAtom } from '../../../kit/fields/Field';
import { fieldOf } from '../../../kit/fields/fieldOf';
import { YesNoField } from '../../../kit/fields/YesNoField';

export const TenantEligibility = fieldOf(YesNoField, {
  field: FieldName.UnitDetailsTenantEligibility,
  permission: ListingEditPermissionsKey.TenantEligibility,
  title: 'tenant_eligibility',
  isOptionalAtom: trueAtom,
  testID: 'test-tenant-eligibility',
  valueAtom: uiOf('tenantEligibility'),
  input: [details.setTenantEligibilityActionAtom, details.setTenantEligibilityResultAtom],
});
