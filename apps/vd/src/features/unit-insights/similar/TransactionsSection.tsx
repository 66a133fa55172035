import { formatDay } from '@core/i18n/format';
import { Accordion } from '@tessel/accordion';
import { Divider } from '@tessel/divider';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SimilarTransaction } from './useTransactionDetails';

interface Props {
  monthName: string;
  transactions: readonly SimilarTransaction[];
  isPropertyTypeHDB: boolean;
}

const texts = 'unit_insights.projectDetails.similarTransactions.transaction_header.';

/** The transactions of one month, of which any number can be open. */
export function TransactionsSection({ monthName, transactions, isPropertyTypeHDB }: Props) {
  const { formatMessage } = useLocalize();
  const { spacing } = useTessel();
  const [open, setOpen] = useState<readonly number[]>([]);
  const toggle = (place: number) =>
    setOpen(open.includes(place) ? open.filter((one) => one !== place) : [...open, place]);
  return (
    <View>
      <Text role="heading" typography="label/m" style={{ paddingVertical: spacing('x2') }}>
        {monthName}
      </Text>
      <View style={[styles.head, { paddingHorizontal: spacing('x4') }]}>
        <Text typography="label/m" style={styles.column}>
          {formatMessage({ id: `${texts}price` })}
        </Text>
        <Divider isVertical />
        <Text typography="label/m" style={styles.column}>
          {formatMessage({ id: `${texts}size` })}
        </Text>
        <View style={styles.icon} />
      </View>
      {transactions.map((transaction, place) => (
        <TransactionAccordion
          // biome-ignore lint/suspicious/noArrayIndexKey: an id may come twice
          key={`${transaction.id}-${place}`}
          transaction={transaction}
          isExpanded={open.includes(place)}
          onToggle={() => toggle(place)}
          isPropertyTypeHDB={isPropertyTypeHDB}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', gap: 12 },
  column: { flex: 1 },
  icon: { width: 24, height: 24, marginLeft: 4 },
});

interface TransactionAccordionProps {
  transaction: SimilarTransaction;
  isExpanded: boolean;
  onToggle: () => void;
  /** The bathrooms of flats say nothing: they are all alike. */
  isPropertyTypeHDB: boolean;
}

/** What was paid for which size. Opened, it tells of which home. */
function TransactionAccordion({
  transaction,
  isExpanded,
  onToggle,
  isPropertyTypeHDB,
}: TransactionAccordionProps) {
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
      <Accordion.Header onPress={onToggle} style={transactionAccordionStyles.head}>
        <View style={transactionAccordionStyles.column}>
          <Text typography="label/s">{transactedPrice}</Text>
          {!!psf && (
            <Text typography="body/xxs" color="text/active/secondary">{`S$ ${psf} psf`}</Text>
          )}
        </View>
        <Text typography="body/s" style={transactionAccordionStyles.column}>
          {areaSqft && `${areaSqft} ${textOf('sqft')}`}
        </Text>
      </Accordion.Header>
      <Accordion.Panel style={transactionAccordionStyles.panel}>
        <Text typography="body/s">{projectName}</Text>
        <Text typography="body/xs" color="text/active/secondary">
          {[...rooms, contractDate && formatDay(contractDate)].join(' · ')}
        </Text>
      </Accordion.Panel>
    </Accordion>
  );
}

const transactionAccordionStyles = StyleSheet.create({
  head: { gap: 12 },
  column: { flex: 1 },
  panel: { gap: 4 },
});
