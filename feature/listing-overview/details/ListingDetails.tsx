/*
 * Lays out one listing as titled sections of rows, with a button below them. Which sections and
 * rows appear is decided by sectionsOf, which returns message ids for titles and labels; these are
 * put into words here, while the values are shown as they come.
 */
import type { PerformanceListing } from '@core/services/agent-insights';
import { Button } from '@tessel/button';
import { Text } from '@tessel/text';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';
import { useLocalize } from '../useLocalize';
import { InfoRow } from './InfoRow';
import { sectionsOf } from './sectionsOf';

interface Props {
  listing: PerformanceListing;
  /**
   * Called from the button without the listing, so the parent has to know which one is shown.
   */
  onViewInsights: () => void;
}

/**
 * The gap of details parts the sections, the smaller gap of section parts the rows within one.
 */
const stylesOf = oncePerTheme(({ spacing }) =>
  StyleSheet.create({
    details: { padding: spacing('x4'), gap: spacing('x6') },
    section: { gap: spacing('x2') },
  }),
);

/** Everything that the report knows of one listing, and the way to its own insights. */
export function ListingDetails({ listing, onViewInsights }: Props) {
  const styles = stylesOf(useTessel());
  const { locale, formatMessage } = useLocalize();
  return (
    <View style={styles.details}>
      {sectionsOf(listing, locale).map(({ title, rows }) => (
        <View key={title} style={styles.section}>
          <Text typography="label/m">{formatMessage({ id: title })}</Text>
          {rows.map(({ label, value }) => (
            <InfoRow key={label} label={formatMessage({ id: label })} value={value} />
          ))}
        </View>
      ))}
      <Button onPress={onViewInsights}>
        <Button.Text>{formatMessage({ id: 'detail_modal.button.view_insights' })}</Button.Text>
      </Button>
    </View>
  );
}
