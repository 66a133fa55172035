import type { TrendingProject } from '@core/services/agent-insights';
import { Placeholder } from '@tessel/placeholder';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { useAtomValue } from 'jotai';
import { StyleSheet, View } from 'react-native';
import { Facts } from '../Facts';
import { placeText, toPercent, toTitleCase } from '../formatting';
import { KelpioImagePlaceholder } from '../images/KelpioImagePlaceholder';
import { draftSectorAtom } from '../state';
import { useFormatters } from '../useFormatters';
import { usePropertyTypeTexts } from '../usePropertyTypeTexts';
import { useTexts } from '../useTexts';
import { TrendRow } from './TrendRow';

export const CARD_WIDTH = 300;
const PICTURE_SIZE = 72;

const stylesOf = oncePerTheme(({ borderRadius, color, spacing }) =>
  StyleSheet.create({
    card: {
      width: CARD_WIDTH,
      gap: spacing('x3'),
      padding: spacing('x3'),
      borderWidth: 1,
      borderColor: color('border/active/secondary'),
      borderRadius: borderRadius('medium'),
      backgroundColor: color('fill/neutral/secondary'),
    },
    header: { flexDirection: 'row', gap: spacing('x3') },
    picture: { overflow: 'hidden', borderRadius: borderRadius('small-medium') },
    details: { flex: 1, gap: spacing('x1') },
  }),
);

interface Props {
  project: TrendingProject;
  /** Whether the changes are those of a year, and not of a quarter. */
  isYearRange: boolean;
  onPress: () => void;
}

export function TrendingProjectCard({ project, isYearRange, onPress }: Props) {
  const styles = stylesOf(useTessel());
  const t = useTexts();
  const { formatCount, formatCurrency } = useFormatters();
  const sector = useAtomValue(draftSectorAtom);
  const { transactionsCount, medianPrice, medianPsf } = project;
  const prices = [
    ['trending.medianPrice', medianPrice, project.medianPriceChange],
    ['trending.medianPsf', medianPsf, project.medianPsfChange],
  ] as const;
  return (
    <Surface.Pressable onPress={onPress} borderRadius="medium" style={styles.card}>
      <View style={styles.header}>
        <View style={styles.picture}>
          <KelpioImagePlaceholder sector={sector} width={PICTURE_SIZE} height={PICTURE_SIZE} />
        </View>
        <View style={styles.details}>
          <Text typography="label/m" numberOfLines={2}>
            {toTitleCase(project.project)}
          </Text>
          <Text typography="body/xs" color="text/active/secondary" numberOfLines={1}>
            {placeText(project.city, project.state)}
          </Text>
        </View>
      </View>
      <Facts
        facts={[
          transactionsCount !== undefined &&
            t('table.transactions', {
              count: transactionsCount,
              number: formatCount(transactionsCount),
            }),
          usePropertyTypeTexts(project.propertyType),
        ]}
      />
      {prices.map(
        ([label, price, change]) =>
          price != null && (
            <TrendRow
              key={label}
              label={t(label)}
              value={formatCurrency(price)}
              change={change == null ? undefined : toPercent(change)}
            />
          ),
      )}
      <Text typography="body/xxs" color="text/active/secondary">
        {t(isYearRange ? 'trending.against_year' : 'trending.against_quarter')}
      </Text>
    </Surface.Pressable>
  );
}

export function TrendingProjectCardSkeleton() {
  const styles = stylesOf(useTessel());
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <Placeholder width={PICTURE_SIZE} height={PICTURE_SIZE} borderRadius="small-medium" />
        <View style={styles.details}>
          <Placeholder height={20} borderRadius="small" />
          <Placeholder height={16} borderRadius="small" />
        </View>
      </View>
      <Placeholder height={16} borderRadius="small" />
      <Placeholder height={40} borderRadius="small" />
      <Placeholder height={40} borderRadius="small" />
    </View>
  );
}
