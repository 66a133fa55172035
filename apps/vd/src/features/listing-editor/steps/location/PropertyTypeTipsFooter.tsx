import { View } from 'react-native';
import type { FieldRecord } from '../../fields/FieldRecord';
import { useStepStyles } from '../useStepStyles';
import { EditListingTips } from './EditListingTips';
import { EditListingTipsLocation } from './EditListingTipsLocation';

/** Stands below the field with the group of the property type, and below no other. */
export function PropertyTypeTipsFooter({ field }: { field: Pick<FieldRecord, 'field'> }) {
  const { tips } = useStepStyles();
  if (field.field.serializer?.name !== 'propertyTypeGroup') return null;
  return (
    <View style={tips.belowField}>
      <EditListingTips location={EditListingTipsLocation.SelectPropertyType} />
    </View>
  );
}
