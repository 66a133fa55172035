import { Accordion } from '@tessel/accordion';
import { Text } from '@tessel/text';
import { useLocalize } from '@vd/shell/locale';
import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import type { SimilarTransaction } from './useTransactionDetails';

interface Props {
  transaction: SimilarTransaction;
  isExpanded: boolean;
  onToggle: () => void;
  /** The bathrooms of flats say nothing: they are all alike. */
  isPropertyTypeHDB: boolean;
}

/** What was paid for which size. Opened, it tells of which home. */
export function TransactionAccordion({
  transaction,
  isExpanded,
  onToggle,
  isPropertyTypeHDB,
}: Props) {
  const { formatMessage } = useLocalize();
  const { transactedPrice, psf, areaSqft, bedroom, bathroom, projectName, contractDate } =
    transaction;
  const textOf = (key: string) =>
    formatMessage({ id: `unit_insights.unit_overview.details.${key}` });
  const rooms = [
    Number(bedroom) > 0 && `${bedroom} ${textOf('bedrooms')}`,
    Number(bathroom) > 0 && !isPropertyTypeHDB && `${bathroom} ${textOf('bathrooms')}`,
  ].filter(Boolean);
  return (
    <Accordion expanded={isExpanded} hasDivider>
      <Accordion.Header onPress={onToggle} style={styles.head}>
        <View style={styles.column}>
          <Text typography="label/s">{transactedPrice}</Text>
          {!!psf && (
            <Text typography="caption/xs" color="text/active/secondary">{`S$ ${psf} psf`}</Text>
          )}
        </View>
        <Text typography="body/s" style={styles.column}>
          {areaSqft && `${areaSqft} ${textOf('sqft')}`}
        </Text>
      </Accordion.Header>
      <Accordion.Panel style={styles.panel}>
        <Text typography="body/s">{projectName}</Text>
        <Text typography="body/xs" color="text/active/secondary">
          {[...rooms, contractDate && dayjs(contractDate).format('D MMM YYYY')].join(' · ')}
        </Text>
      </Accordion.Panel>
    </Accordion>
  );
}

const styles = StyleSheet.create({
  head: { gap: 12 },
  column: { flex: 1 },
  panel: { gap: 4 },
});
