import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { View } from 'react-native';
import { HLNWidgetTabsContentItem } from './HLNWidgetTabsContentItem';
import type { HlnRecord } from './HlnWidgetData';

interface Props {
  name: string;
  isSubscribed: boolean;
  type: string;
  records: readonly HlnRecord[];
}

/** The homes of a type that gained most; without the module, some more that cannot be read. */
export function HLNWidgetTabsContent({ name, isSubscribed, type, records }: Props) {
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  // Floors are one word: of a condominium's address, a line shows only the last.
  const floorsOf = (range: string) =>
    formatMessage({ id: 'noventa.floor' }, { floor: range.replace('-', ' to ') }).replaceAll(
      ' ',
      '\u00a0',
    );
  const lineOf = ({ floorRange, address, annualizedGrowthPsf }: HlnRecord, isOpen: boolean) => ({
    name: floorRange ? floorsOf(floorRange) : address,
    isSubscribed: isOpen,
    value: annualizedGrowthPsf,
    type,
  });
  const lines = [
    ...records.map((record) => lineOf(record, true)),
    ...(isSubscribed ? [] : records.slice(0, 2).map((record) => lineOf(record, false))),
  ];
  return (
    <View style={{ paddingVertical: spacing('x3') }}>
      <Text typography="label/s" style={{ padding: spacing('x4'), paddingTop: 0 }}>
        {formatMessage({ id: 'noventa.top_gains_from' }, { name })}
      </Text>
      {lines.map((line, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a rank has no other identity
        <HLNWidgetTabsContentItem key={index} {...line} />
      ))}
    </View>
  );
}
