import { Text, Touchable } from '@orl/kit';
import { referenceData } from '@orl/shell/constants/referenceData';
import { useTestUtils } from '@orl/shell/test-ids/useTestUtils';
import { Colors, Fonts } from '@orl/shell/theme';
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import type { LeadListing } from '../../model/Lead';
import { getPrice } from './getPrice';
import { Highlighted } from './HighlightedText';
import { suggestionStyles } from './suggestionStyles';

interface Props {
  item?: LeadListing;
  /** What the agent searches for. */
  value?: string;
  onPress: () => void;
  testIdPrefix: string;
}

export const ListingItem = memo(({ item, value = '', onPress, testIdPrefix }: Props) => {
  const { injectTestId } = useTestUtils();
  if (!item) return null;
  const { formattedTitle, id, status, location, channel } = item;
  const isOnline = Number(status?.code) === referenceData.statusCodes.online;
  const facts = [channel?.text, getPrice(item), location?.formattedAddress].filter(Boolean);
  return (
    <Touchable
      activeOpacity={0.6}
      onPress={onPress}
      style={suggestionStyles.item}
      {...injectTestId(`${testIdPrefix}-button`)}
    >
      <Text numberOfLines={1} style={suggestionStyles.title}>
        <Highlighted value={value} text={formattedTitle || String(id)} />
      </Text>
      <Text numberOfLines={1} style={suggestionStyles.description}>
        {facts.join(' • ')}
      </Text>
      <Text style={[styles.status, isOnline && styles.online]}>{status?.text}</Text>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  status: { ...Fonts.weight500_12, color: Colors.text02 },
  online: { color: Colors.justExtendedBorderColor },
});
