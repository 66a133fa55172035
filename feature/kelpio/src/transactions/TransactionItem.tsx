/*
 * Renders one sale as a card: address and date, then the price and the price per area, then a row
 * of facts. Landed property and units differ only in the facts. A field that the record lacks is
 * left out, with no placeholder for it.
 */
import { Divider } from '@tessel/divider';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';
import { fullDate } from '../dates';
import { Facts } from '../Facts';
import { toTitleCase } from '../formatting';
import type { Transaction } from '../services';
import { useFormatters } from '../useFormatters';
import { usePropertyTypeTexts } from '../usePropertyTypeTexts';
import { useTexts } from '../useTexts';

interface Props {
  item: Transaction;
  /** What counts for land of one's own differs from what counts for a unit. */
  isLanded: boolean;
}

/** One recorded sale. */
export function TransactionItem({ item, isLanded }: Props) {
  const { spacing } = useTessel();
  const t = useTexts();
  const { formatArea, formatCurrency } = useFormatters();
  const { contractDate, transactedPrice, psf, floorAreaSqft, landAreaSqft, myNoStorey } = item;
  // A hook has to run at every render, so a sale without a type passes an empty list instead of
  // skipping the call.
  const type = usePropertyTypeTexts(item.propertyTypeEnum ? [item.propertyTypeEnum] : []);
  // The count comes as text and is made a number, so that t can choose between one and many.
  const rooms = item.bedrooms && t('table.bedrooms', { count: Number(item.bedrooms) });
  // An entry may turn out as an empty string, 0 or undefined when its field is missing; all of
  // these become undefined before Facts gets them. Land comes before built-up area, and a unit
  // shows its floor area without a label.
  const facts = isLanded
    ? [
        toTitleCase(item.cropType ?? '') || type, // farmland is told apart by its crops
        landAreaSqft && t('table.card.land', { area: formatArea(landAreaSqft) }),
        floorAreaSqft && t('table.card.builtUp', { area: formatArea(floorAreaSqft) }),
        rooms,
        myNoStorey && t('table.storeys', { count: myNoStorey }),
        toTitleCase(item.tenureType ?? ''),
      ]
    : [type, floorAreaSqft && formatArea(floorAreaSqft), rooms];
  // The prices are compared with null and not tested for truth, so a price of 0 is still shown.
  return (
    <View>
      <View style={{ gap: spacing('x2'), padding: spacing('x4') }}>
        <View style={[styles.header, { gap: spacing('x3') }]}>
          <Text typography="body/s" style={styles.address}>
            {toTitleCase(item.address ?? '')}
          </Text>
          {contractDate && (
            <Text typography="body/xs" color="text/active/secondary">
              {fullDate(contractDate)}
            </Text>
          )}
        </View>
        <View style={[styles.prices, { columnGap: spacing('x2') }]}>
          {transactedPrice != null && (
            <Text typography="label/m">{formatCurrency(transactedPrice)}</Text>
          )}
          {psf != null && (
            <Text typography="body/xs" color="text/active/secondary">
              {t('table.card.psf', { price: formatCurrency(psf) })}
            </Text>
          )}
        </View>
        <Facts facts={facts.map((fact) => fact || undefined)} />
      </View>
      <Divider />
    </View>
  );
}

/**
 * The address takes the width beside the date, and the prices wrap when they don't fit on one
 * line.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', justifyContent: 'space-between' },
  address: { flex: 1 },
  prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline' },
});
