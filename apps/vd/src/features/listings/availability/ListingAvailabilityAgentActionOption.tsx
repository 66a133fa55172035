import { Radio } from '@vd/artwork/controls/Radio';
import { RadioCheck } from '@vd/artwork/controls/RadioCheck';
import { injectViewId } from '@vd/kit/test-ids';
import { Text } from '@vd/kit/text';
import { Touchable } from '@vd/kit/touchable';
import { View } from 'react-native';
import { useCardStyles } from '../card/styles';

export interface ListingAvailabilityAgentActionOptionProps {
  id: string;
  option: { text: string; description: string };
  isSelected: boolean;
  onPress: () => void;
}

/** One answer, and what it means for the listing. */
export function ListingAvailabilityAgentActionOption({
  id,
  option,
  isSelected,
  onPress,
}: ListingAvailabilityAgentActionOptionProps) {
  const { listingAvailabilityAgentActionOption: styles } = useCardStyles();
  return (
    <Touchable
      id={id}
      accessibilityRole="switch"
      accessibilityState={{ checked: isSelected, selected: isSelected }}
      onPress={onPress}
      style={[styles.container, isSelected && styles.selectedContainer]}
    >
      <View {...injectViewId(isSelected ? 'radio-check' : 'radio')}>
        {isSelected ? <RadioCheck /> : <Radio />}
      </View>
      <View style={styles.texts}>
        <Text type={Text.types.BodyBold5} style={styles.title}>
          {option.text}
        </Text>
        <Text type={Text.types.CaptionSmall}>{option.description}</Text>
      </View>
    </Touchable>
  );
}
