import type { FieldRecord } from '../../fields/FieldRecord';
import { EditListingTips } from './EditListingTips';
import { EditListingTipsLocation } from './EditListingTipsLocation';

/** Stands below the field with the group of the property type, and below no other. */
export const PropertyTypeTipsFooter = ({ field }: { field: Pick<FieldRecord, 'field'> }) =>
  field.field.serializer?.name === 'propertyTypeGroup' && (
    <EditListingTips location={EditListingTipsLocation.SelectPropertyType} />
  );
