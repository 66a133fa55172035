import { Text } from '@tessel/text';
import { injectViewId } from '@vd/kit/test-ids';
import { View } from 'react-native';
import { VL_AUTOMATION_IDS } from '../VL_AUTOMATION_IDS';

interface Props {
  label: string;
  items: string[];
}

/** What the agent has to mend. */
export function CriteriaList({ label, items }: Props) {
  if (items.length === 0) return null;
  return (
    <View {...injectViewId(VL_AUTOMATION_IDS.MISSING_CRITERIA)}>
      <Text typography="label/s">{label}</Text>
      {items.map((item) => (
        <Text key={item} typography="body/xs">
          {`• ${item}`}
        </Text>
      ))}
    </View>
  );
}
