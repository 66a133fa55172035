import { referenceData } from '@orl/base/constants/referenceData';
import { NumberFormatter } from '@orl/base/helpers/NumberFormatter';
import { useTestUtils } from '@orl/base/test-ids/useTestUtils';
import { Colors } from '@orl/base/theme/Colors';
import { Fonts } from '@orl/base/theme/Fonts';
import { Tones } from '@orl/base/theme/Tones';
import type { LeadListing } from '@orl/domain/lead/Lead';
import { Text } from '@orl/kit/Text';
import { Touchable } from '@orl/kit/Touchable';
import { memo } from 'react';
import { StyleSheet } from 'react-native';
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
  status: { ...Fonts.weight500_12, color: Tones.ink2 },
  online: { color: Colors.justExtendedBorderColor },
});

const write = (amount: number) => NumberFormatter.priceFormatter(amount, false, true, true);

/** Only a draft may have two prices. */
export function getPrice({ salePrice, rentPrice, status }: LeadListing) {
  const prices = [salePrice?.fixed, rentPrice?.fixed].filter((amount) => amount != null);
  const isDraft = Number(status?.code) === referenceData.statusCodes.draft;
  if (prices.length === 0 || (prices.length === 2 && !isDraft)) return undefined;
  return prices.map(write).join(' | ');
}
